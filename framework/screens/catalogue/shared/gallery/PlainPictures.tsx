import { Pager, TouchableOpacity } from '@/framework/ui/kit';
import type { ZoomGalleryProps } from '@/framework/ui/platform/ZoomGallery';

/** Stands in while the zoom is being fetched, and where it can't be: the shopper still gets the pictures. */
export const PlainPictures = ({ pictures, renderPicture, index, onIndexChange, onTap }: ZoomGalleryProps) => (
  <Pager index={index} onIndexChange={onIndexChange} defaultStyle={{ flexGrow: 1 }}>
    {pictures.map((uri, place) => (
      <TouchableOpacity
        // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice, and the list never changes
        key={place}
        aria-hidden
        focusable={false}
        activeOpacity={1}
        className="components.imageViewer.zoomPage"
        onPress={onTap}
      >
        {renderPicture(uri, place)}
      </TouchableOpacity>
    ))}
  </Pager>
);
