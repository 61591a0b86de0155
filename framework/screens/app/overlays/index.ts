export { AlertComponent } from './AlertComponent';
export { ModalViewProvider } from './ModalViewProvider';
export { NetworkModal } from './NetworkModal';
