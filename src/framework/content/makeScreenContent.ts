import { toContentItems } from './toContentItems';
import type { ScreenContent, ScreenSection } from './types';

export const makeScreenContent = (sections: ScreenSection[]): ScreenContent => ({
  dataSource: 'local',
  content: sections.map((section) => ({ ...section, data: toContentItems(section.data) })),
});
