import { ScrollView } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { useFields } from '@/framework/core/store/hooks';
import { Price, Text } from '@/framework/ui/components';
import { Image, Spinner, View } from '@/framework/ui/kit';
import { type Bank, readInstallmentTable } from './installments';
import { useFetched } from './useFetched';

const SHEET = 'productDetail.views.paymentOptions';
const LOGO_HEIGHT = 15;

/** The single payment has no amounts to show: its row is the table's header. */
const HEADER = 1;

/** From here on an amount and its currency no longer fit a cell of the usual width. */
const LONG_AMOUNT = 1000;

const CELLS = [
  { amount: 'singleAmount', label: 'INSTALLMENT_AMOUNT', box: 'tableCell', text: 'tableText' },
  { amount: 'totalAmount', label: 'INSTALLMENT_TOTAL', box: 'tableCellGrayBg', text: 'tableTextGrayBg' },
] as const;

const BankColumn = ({ bank: { bankName, uri, installments }, counts }: { bank: Bank; counts: number[] }) => {
  const { code } = useFields(({ currency }) => ({ code: currency.currency.code }));
  const isWide = [...installments.values()].some(({ totalAmount }) => Number(totalAmount) >= LONG_AMOUNT);

  const cellContent = (count: number, { amount, label, text }: (typeof CELLS)[number]) => {
    const price = installments.get(count)?.[amount];
    if (count === HEADER) return <Text className={`${SHEET}.${text}`}>{texts().product[label]}</Text>;
    if (!price) return <Text className={`${SHEET}.${text}`}>-</Text>;
    return <Price className={`${SHEET}.${text}`} price={price} currency={code} format={2} />;
  };

  return (
    <View role="group" aria-label={bankName} className={[`${SHEET}.tableColumnWidth`, isWide && `${SHEET}.tableColumnWide`]}>
      <View className={`${SHEET}.bankNameWrapper`}>
        {uri ? (
          <Image source={{ uri }} alt={bankName} containerSize={LOGO_HEIGHT} resizeType="h" />
        ) : (
          <Text className={`${SHEET}.tableText`}>{bankName}</Text>
        )}
      </View>
      {counts.map((count) => (
        <View key={count} className={`${SHEET}.tableRow`}>
          {CELLS.map((cell) => (
            <View key={cell.amount} className={`${SHEET}.${cell.box}`}>
              {cellContent(count, cell)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
};

/** What a product costs in instalments, bank by bank. */
export const PaymentOptions = ({ pk }: { pk: number }) => {
  const { PRODUCT_INSTALLMENT } = ServiceContainer.get('integrationMaps').urls;
  const { loading, data } = useFetched(`${PRODUCT_INSTALLMENT}${encodeURIComponent(pk)}`, readInstallmentTable);

  return (
    <View className={[`${SHEET}.tableContainer`, loading && `${SHEET}.tableContainerLoading`]}>
      {!!data?.banks.length && (
        <>
          <View className={`${SHEET}.tableLeftBlock`}>
            {data.counts.map((count, place) => (
              <View key={count} className={[`${SHEET}.tableLeftCell`, place === 0 && `${SHEET}.tableLeftCellFirst`]}>
                <Text className={`${SHEET}.tableText`}>{count === HEADER ? texts().product.INSTALLMENT_TEXT : count}</Text>
              </View>
            ))}
          </View>
          <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} tabIndex={0}>
            {data.banks.map((bank) => (
              <BankColumn key={bank.bankName} bank={bank} counts={data.counts} />
            ))}
          </ScrollView>
        </>
      )}
      {loading && <Spinner transparent color="black" />}
    </View>
  );
};
