import { useState } from 'react';
import type { ScreenContent } from './types';
import { withoutEmptyRows } from './withoutEmptyRows';

export function filterScreenContent(
  { dataSource, content }: ScreenContent,
  searchText?: string,
): ScreenContent {
  const wanted = searchText?.toLowerCase();
  const sections = content.map((section, index) => {
    const rows = withoutEmptyRows(section.data);
    return {
      ...section,
      // Otherwise the list would count them and remount everything below a section that fills or empties.
      key: section.key ?? `section${index}`,
      data: wanted ? rows.filter((row) => JSON.stringify(row).toLowerCase().includes(wanted)) : rows,
    };
  });
  return { dataSource, content: sections.filter(({ data }) => data.length > 0) };
}

/** What there is to draw: no empty rows and sections, and only rows that hold the search text if there is one. */
export function useSearchScreenContent(content: ScreenContent) {
  const [searchText, setSearchText] = useState<string>();
  return [{ searchText, results: filterScreenContent(content, searchText) }, setSearchText] as const;
}
