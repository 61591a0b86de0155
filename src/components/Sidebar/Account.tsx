import { useNavigation } from '@react-navigation/core';
import type { User } from '@/framework/containers/auth/records';
import { texts } from '@/framework/core/locale/language';
import { Icon, Text, TouchableOpacity, View } from '@/framework/ui/kit';

const HEADER_PADDING = 15;
const names = { flexShrink: 1 };

/** The head of the side menu: the shopper's name, or the way to sign in. */
export const Account = ({ isLogin: user }: { isLogin?: Pick<User, 'firstName' | 'lastName'> | false }) => {
  const { navigate } = useNavigation();
  const { sidebar, account, login } = texts();

  return (
    <View className="sidebar.gridElements.headerContainer">
      <View className="sidebar.gridElements.rowContent">
        <Icon name="user" className="sidebar.gridElements.userIcon" />
        {user ? (
          <View className="sidebar.gridElements.userInfo">
            <TouchableOpacity
              className="sidebar.gridElements.account"
              hitSlop={HEADER_PADDING}
              onPress={() => navigate('Account', { title: account.PAGE_TITLE })}
            >
              <View defaultStyle={names}>
                <Text
                  className="sidebar.gridElements.headerUserName"
                  textParams={{ firstName: user.firstName, lastName: user.lastName }}
                >
                  {sidebar.USER_NAME}
                </Text>
                <Text className="sidebar.gridElements.accountText">{sidebar.ACCOUNT}</Text>
              </View>
              <View className="sidebar.gridElements.accountIconContainer">
                <Icon name="right-arrow" className="sidebar.gridElements.accountIcon" />
              </View>
            </TouchableOpacity>
          </View>
        ) : (
          <View className="sidebar.gridElements.loginArea">
            <TouchableOpacity hitSlop={HEADER_PADDING} onPress={() => navigate('SignIn', { title: login.PAGE_TITLE })}>
              <Text className="sidebar.gridElements.loginRegister">{sidebar.LOGIN_REGISTER}</Text>
            </TouchableOpacity>
          </View>
        )}
      </View>
    </View>
  );
};
