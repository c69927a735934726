export const useVideoPlayer = () => ({ play() {}, pause() {}, addListener: () => ({ remove() {} }) });
export const VideoView = () => null;
