import {StyleSheet, View} from 'react-native';
import {changeUsername} from '@/core/api/user';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {readHeldTokens} from '@/core/session/tokens';
import {useAppStore} from '@/core/stores/useAppStore';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {showAlert} from '@/platform/alert';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {UNEXPECTED_ERROR} from './formFlow';

export function PasswordAndSecurityScreen({navigation}: ScreenProps<'PasswordAndSecurityScreen'>) {
  const user = useAppStore(state => state.appStoreZust.userData);
  const username = user?.email?.includes('@') ? user.email : formatPhoneNumberWithSpacing(user?.phoneNumber);

  const editUsername = useGuardedAction(async () => {
    const reply = await changeUsername(readHeldTokens().id_token ?? '').catch(() => null);
    if (!navigation.isFocused()) return;
    if (reply?.redirect_link) navigation.navigate('WebviewScreen', {url: reply.redirect_link});
    else showAlert(UNEXPECTED_ERROR.title, UNEXPECTED_ERROR.message);
  });

  const editButton = (
    <ZolvaButton
      type="hyperLink"
      icon="EditOutline"
      iconSize={24}
      bold={false}
      maxWidth={false}
      aria-label="Change username"
      onPress={editUsername}
    />
  );

  return (
    <ZolvaSafeAreaView pageTitle="Password and security" customNavCloseButton="Close" navCloseButtonAlign="right">
      <View style={styles.list}>
        <ZolvaListView
          parentItemStyle="default"
          hasItemsDivider
          hitState={false}
          items={[
            {
              title: 'Username',
              subTitle: username,
              boldSubTitle: true,
              subTitleNumberOfLines: 1,
              customContent: editButton,
            },
          ]}
        />
      </View>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({
  list: {padding: 16},
});
