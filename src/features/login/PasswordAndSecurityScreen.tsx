import {StyleSheet, View} from 'react-native';
import {useChange} from '@/core/changes/useChange';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {useAppStore} from '@/core/stores/useAppStore';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {openUsernamePage} from './changes';

export function PasswordAndSecurityScreen() {
  const {run: editUsername} = useChange(openUsernamePage);
  const user = useAppStore(state => state.appStoreZust.userData);
  const username = user?.email?.includes('@') ? user.email : formatPhoneNumberWithSpacing(user?.phoneNumber);

  const editButton = (
    <ZolvaButton
      type="hyperLink"
      icon="EditOutline"
      iconSize={24}
      bold={false}
      maxWidth={false}
      aria-label="Change username"
      onPress={() => editUsername()}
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
