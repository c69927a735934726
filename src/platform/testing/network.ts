import './xhr';
import { runInThisContext } from 'node:vm';
import axios from 'axios';

// React Native's own network code ends in its native half; Node's does the same over a real connection.
const { fetch, FormData, Headers, Request, Response } = runInThisContext('globalThis');
Object.assign(globalThis, { fetch, FormData, Headers, Request, Response });
axios.defaults.adapter = 'fetch';
