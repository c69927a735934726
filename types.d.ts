declare module '*.mp4' {
  const source: number;
  export default source;
}
