/** @jest-environment node */
const { mkdtempSync, rmSync, writeFileSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { findUsedNames } = require('./findUsedNames');

let source;
beforeEach(() => {
  source = mkdtempSync(join(tmpdir(), 'used-names-'));
});
afterEach(() => rmSync(source, { recursive: true }));

const findIn = async (text) => {
  writeFileSync(join(source, 'caller.tsx'), text);
  return [...(await findUsedNames('@/api', ['getOrder', 'useGetOrder', 'addOrder'], { source }))];
};

test.each([
  [
    "import { useGetOrder } from '@/api'; export const Order = () => <b>{useGetOrder()}</b>;",
    ['useGetOrder'],
  ],
  ['import { getOrder as read, addOrder } from "@/api"; read(addOrder);', ['getOrder', 'addOrder']],
  ["import { type Order, getOrder } from '@/api'; export const order: Order = getOrder();", ['getOrder']],
  ["import * as api from '@/api'; api.addOrder();", ['addOrder']],
  ["export { addOrder } from '@/api';", ['addOrder']],
  ["import type { getOrder } from '@/api'; export type Read = typeof getOrder;", []],
])('%s', async (text, names) => expect(await findIn(text)).toEqual(names));

test.each([
  ["import * as api from '@/api'; export const call = (name: 'getOrder') => api[name]();", /caller.tsx uses/],
  ["export * from '@/api';", /caller.tsx uses/],
  ["export const call = async () => (await import('@/api')).getOrder();", /at the top of the file/],
  ["const { getOrder } = require('@/api'); getOrder();", /at the top of the file/],
])('refused: %s', async (text, message) => {
  await expect(findIn(text)).rejects.toThrow(message);
});
