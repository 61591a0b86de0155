// All that needs the gesture and animation packages is loaded lazily, and through this one file: the browser's bundler
// moves whatever two lazy files share into the start bundle.

export { DraggableSheet } from './DraggableSheet';
export { SwipeRow } from './SwipeRow';
export { ZoomGallery } from './ZoomGallery';
