const svg = (size: string, shapes: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${size}">${shapes}</svg>`)}`;

export const landscape = svg(
  '0 0 300 160',
  `<path fill="#9fd3f5" d="M0 0h300v160H0z"/><circle cx="230" cy="40" r="18" fill="#fff3c4"/>
  <path fill="#5a7fa8" d="m0 130 70-80 50 55 45-70 80 75 55-30v80H0z"/>
  <path fill="#1f4e6b" d="M0 140q75-20 150 0t150 0v20H0z"/>`,
);

export const flag = svg(
  '0 0 22 22',
  `<path fill="#ba0c2f" d="M0 0h22v22H0z"/><path stroke="#fff" stroke-width="4" d="M9 0v22M0 11h22"/>
  <path stroke="#00205b" stroke-width="2" d="M9 0v22M0 11h22"/>`,
);

export const phone = svg(
  '0 0 48 48',
  `<rect x="13" y="3" width="22" height="42" rx="4" fill="#2b2f3a"/><rect x="15" y="6" width="18" height="36" rx="2" fill="#8fb8de"/>`,
);
