/** The pictures look the same in light and dark mode, so their colours are fixed and not the theme's. */
export const palette = {
  blue: '#0f97ff', // lit faces
  deep: '#2741e7', // shaded sides
  cyan: '#00c8ff', // rims and top edges
  navy: '#00108a', // deepest shadows
  violet: '#2d28cd',
  white: '#fff',
  pale: '#ebffff', // screens, paper, people
  paper: '#e8fdff',
  mist: '#d9f5ff',
  ice: '#b4ffff',
  sky: '#8be8ff',
  rose: '#ff7fa1', // lit pink
  pink: '#ff4173', // shaded pink
  wine: '#b60463',
  blush: '#ffd1dd',
  yellow: '#faed3c',
  gold: '#f2c403',
  bronze: '#bf8908',
  orange: '#ff5a28',
  green: '#35a751',
  moss: '#007921',
  silver: '#c5cbdd', // inactive cards
  steel: '#929dbf',
  slate: '#7c88ab',
  screen: '#070452', // a running TV
} as const;
