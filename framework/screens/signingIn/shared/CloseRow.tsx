import { texts } from '@/framework/core/locale/language';
import { IconButton, View } from '@/framework/ui/kit';

interface Props {
  sheet: 'signIn.gridElements' | 'guestLogin.gridElements' | 'signUp.gridElements';
  onPress: () => void;
}

/** Stands in place of a header on the pages for signing in and signing up. */
export const CloseRow = ({ sheet, onPress }: Props) => (
  <View className={`${sheet}.headerWrapper`}>
    <IconButton icon="close" label={texts().currency.CLOSE} iconClassName={`${sheet}.closeIcon`} onPress={onPress} />
  </View>
);
