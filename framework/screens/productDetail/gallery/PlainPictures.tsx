import { Pager, TouchableOpacity } from '@/framework/ui/kit';
import { ZoomPicture } from './ZoomPicture';

export interface PicturesProps {
  /** Their addresses. */
  pictures: string[];
  /** Their width over their height. */
  ratio: number;
  index: number;
  onIndexChange: (index: number) => void;
  onClose: () => void;
}

/** Stands in while the zoom is being fetched, and where it can't be: the shopper still gets the pictures. */
export const PlainPictures = ({ pictures, ratio, index, onIndexChange, onClose }: PicturesProps) => (
  <Pager index={index} onIndexChange={onIndexChange} defaultStyle={{ flexGrow: 1 }}>
    {pictures.map((uri, place) => (
      <TouchableOpacity
        // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice, and the list never changes
        key={place}
        aria-hidden
        focusable={false}
        activeOpacity={1}
        className="components.imageViewer.zoomPage"
        onPress={onClose}
      >
        <ZoomPicture uri={uri} ratio={ratio} />
      </TouchableOpacity>
    ))}
  </Pager>
);
