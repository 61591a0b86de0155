export interface PromotionData {
  promotionId?: number | string;
  promotionName?: string;
  promotionPosition?: number;
  creativeName?: string;
  creativeSlot?: string;
  locationId?: number | string;
  itemListId?: string;
  itemListName?: string;
}

interface WidgetElement {
  value?: { widget_id?: number | string; widget_slug?: string; widgetData?: { data?: { name?: string } } };
  /** The handlers share this mark: the first one to see an element reports it, and no other. */
  isLogged?: boolean;
}

export interface PromotionWidget {
  attributes?: { element?: WidgetElement[] };
}

/** Marks the widget's unreported promotions and returns them. Undefined when the record is no widget with promotions. */
export const takeNewPromotions = ({ attributes }: PromotionWidget) => {
  const elements = attributes?.element?.filter(({ value }) => value?.widgetData);
  if (!elements?.length) return undefined;
  return elements.flatMap((element, promotionPosition): PromotionData[] => {
    if (element.isLogged) return [];
    element.isLogged = true;
    const { widget_id, widget_slug, widgetData } = element.value ?? {};
    return [{ promotionId: widget_id, promotionName: widgetData?.data?.name, promotionPosition, creativeName: widget_slug }];
  });
};
