import { useIsFocused } from '@react-navigation/core';
import { useEffect, useEffectEvent, useState } from 'react';
import type { CancellationReason, Order } from '@/framework/containers/orders/records';
import { texts } from '@/framework/core/locale/language';
import { systemDialog } from '@/framework/core/platform/systemDialog';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useLoadStatus } from '@/framework/screens/shared/useLoadStatus';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';
import { spoken } from '@/framework/ui/kit';

/** "Other", whatever the language. */
const GENERAL_REASON = 1;

const askForReasons = () => {
  const { SUBMIT_ERROR_MODAL_TITLE, SUBMIT_ERROR_MODAL_DESC, SUBMIT_ERROR_MODAL_BUTTON } = texts().orderCancel;
  systemDialog({
    title: spoken(SUBMIT_ERROR_MODAL_TITLE),
    description: spoken(SUBMIT_ERROR_MODAL_DESC),
    buttons: [{ text: spoken(SUBMIT_ERROR_MODAL_BUTTON), style: 'cancel' }],
    cancelable: true,
  });
};

/** Where the shopper can't choose lines, all of them go for one reason. */
const useWholeOrder = (order: Order | undefined, reason: CancellationReason | undefined) =>
  useEffect(() => {
    if (!order || !reason) return;
    const { selectItem, selectReason } = actionsOf('orders');
    for (const line of order.items) {
      // Each dispatch makes a new order and so runs this effect again.
      if (!line.isSelected) selectItem(line.id, true);
      if (line.reason.id !== reason.id) selectReason(reason, line.id);
    }
  }, [order, reason]);

/** The order too: the held one may be out of date after a lost response, or belong to a page that has covered this one. */
const load = async (orderId?: number | string) => {
  const { fetchOrderDetail, fetchCancellationReason } = actionsOf('orders');
  const loads = [orderId === undefined || fetchOrderDetail(orderId, true), fetchCancellationReason()];
  return (await Promise.all(loads)).every(Boolean);
};

export const useCancelRefund = ({ route }: ScreenProps<'OrderCancel'>) => {
  const { selectItem, selectReason, postCancelForm } = actionsOf('orders');
  const choosesLines: boolean = ServiceContainer.get('themeConfig').appSettings.HAS_PARTIAL_CANCEL_REFUND;
  const { order, reasons, reasonError } = useFields(({ orders: { orderDetail, reasons, reasonError } }) => ({
    order: orderDetail.id === undefined ? undefined : orderDetail,
    reasons,
    reasonError,
  }));
  const { status: loadStatus, follow } = useLoadStatus();
  useWholeOrder(order, choosesLines ? undefined : reasons.cancel?.find(({ id }) => id === GENERAL_REASON));

  const [agreementIsChecked, setAgreementIsChecked] = useState(false);
  const [status, setStatus] = useState<'new' | 'sending' | 'refused'>('new');
  /** The order as it stood when the request was sent: loaded again, it may have lost the flags that choose the success view. */
  const [accepted, setAccepted] = useState<Order>();

  const open = useEffectEvent(() => {
    setAgreementIsChecked(false);
    setStatus('new');
    setAccepted(undefined);
    actionsOf('orders').initialState();
    void follow(() => load(route.params?.orderId));
  });
  const isFocused = useIsFocused();
  // Once covered it starts anew: it may have been opened again, also for another order.
  useEffect(() => {
    if (isFocused) open();
  }, [isFocused]);

  const selected = order?.items.filter(({ isSelected }) => isSelected) ?? [];
  const postOrderCancel = useOneAtATime(async () => {
    if (!order) return;
    if (selected.some(({ reason }) => !reason.label)) return askForReasons();
    setStatus('sending');
    if (await postCancelForm(selected, order.number, order.id)) setAccepted(order);
    else setStatus('refused');
  });

  const shopMessages = reasonError.apiError?.nonFieldErrors;
  const refusal = shopMessages?.length ? shopMessages : [texts().product.STORE_ERROR];
  const offered = [order?.isRefundable && reasons.refunds, order?.isCancellable && reasons.cancel];

  return {
    order,
    accepted,
    choosesLines,
    loadStatus,
    /** The form has no text field, so a reason that needs a description isn't offered. */
    reasons: offered.flatMap((list) => list || []).filter(({ extraField }) => !extraField),
    selectItem,
    selectReason,
    agreementIsChecked,
    setAgreementIsChecked,
    isSending: status === 'sending',
    canConfirm: selected.length > 0 && agreementIsChecked && status !== 'sending',
    refusal: status === 'refused' && refusal,
    postOrderCancel,
  };
};

export type CancelRefundScreen = ReturnType<typeof useCancelRefund>;
