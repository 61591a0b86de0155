export const orderCancel = {
  PAGE_TITLE: { tr: 'İptal Nedeni Seçiniz', en: 'Select Reason for Cancellation' },
  PRODUCTS: { tr: 'Ürünler', en: 'Products' },
  CONFIRM: { tr: 'ONAYLA', en: 'CONFIRM' },
  CANCEL_ADDRESS_LINE: {
    tr: 'numaralı siparişinize ait ürünler aşağıda listelenmektedir. İade etmek istediğiniz ürünler için iade nedeninizi seçiniz.',
    en: 'The products for your order number are listed below. Please select your return reason for the products you want to return.',
  },
  CANCEL_ADDRESS_LINE2: {
    tr: 'Daha sonra iade etmek istediğiniz ürünleri orjinal ambalajında, kullanılmamış olarak faturaları ile beraber geri gönderin.',
    en: 'Then, send the products you want to return back in their original packaging, unused, along with their invoices.',
  },
  SELECT_REASON: { tr: 'İptal/İade Nedeni Seçiniz', en: 'Select Reason for Cancellation/Return' },
  CANCELLATION_TITLE: { tr: 'İPTAL İSTEĞİNİZ İŞLEME ALINDI', en: 'YOUR CANCELLATION REQUEST HAS BEEN PROCESSED' },
  CANCELLATION_CONTENT: {
    tr: 'Talebiniz doğrultusunda iptal işleminiz en kısa sürede yapılacaktır. Para iadeniz gerçekleşince, E-posta ve SMS yoluya bilgilendirileceksiniz.',
    en: 'Your cancellation will be made as soon as possible upon your request. When your refund is received, you will be notified via e-mail and SMS.',
  },
  CANCELLED_ITEM: { tr: 'İptal Talebiniz Alınmıştır', en: 'Your Cancellation Request has been Received' },
  EXTRA_FIELD: { tr: 'İptal Talebinizi Yazınız', en: 'Write Your Cancellation Request' },
  PRODUCTS_TITLE: { tr: 'İptal Edilecek Ürünler', en: 'Products to be Canceled' },
  SUCCESS_BUTTON: { tr: 'ANASAYFAYA DEVAM ET', en: 'CONTINUE TO HOME PAGE' },
  AGREEMENT: {
    tr: 'İade ve Geri Gönderim Şartlarını okudum, kabul ediyorum',
    en: 'I have read and accept the Return and Return Conditions',
  },
  AGREEMENT_CONFIRM: { tr: 'Onayla', en: 'Approve' },
  AGREEMENT_CANCEL: { tr: 'Vazgeç', en: 'Cancel' },
  AGREEMENT_TITLE: { tr: 'İade ve Geri Gönderim Şartları', en: 'Return and Return Conditions' },
  REFUND_DESCRIPTION: {
    tr: 'Şimdi yapmanız gereken iade etmek istediğiniz kullanılmamış ürünleri tüm amblajalarıyla birlikte aşağıdaki adrese 14 gün içerisinde elimizde olacak şekilde göndermek',
    en: 'What you need to do now is to send the unused products you want to return, along with all their packaging, to the address below, within 14 days.',
  },
  REFUND_TITLE: { tr: 'İADE ADRESİ', en: 'RETURN ADDRESS' },
  REFUND_CONTENT: { tr: '', en: '' },
  SUBMIT_ERROR_MODAL_TITLE: { tr: 'Uyarı', en: 'Error' },
  SUBMIT_ERROR_MODAL_DESC: {
    tr: 'Lütfen seçtiğiniz ürünlerde iptal / iade sebebini seçiniz.',
    en: 'Please select the reason for cancellation / return for the products you selected.',
  },
  SUBMIT_ERROR_MODAL_BUTTON: { tr: 'Kapat', en: 'Close' },
  CANCEL_SUCCESS: {
    tr: 'İşleminiz başarıyla iletilmiştir. Süreç ile ilgili bilgilendirme mailleri tarafınıza iletilecektir.',
    en: 'Your transaction has been successfully transmitted. Informational e-mails regarding the process will be sent to you.',
  },
} as const;
