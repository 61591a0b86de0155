export { ImageViewer } from './ImageViewer';
export type { ImageViewerOptions } from './options';
