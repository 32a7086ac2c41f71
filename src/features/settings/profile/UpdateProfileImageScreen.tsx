import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {storeProfile} from '@/core/account/storeProfile';
import {UploadImageScreen} from '@/core/analytics/testIds';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import {useChange} from '@/core/changes/useChange';
import {textOf} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {log} from '@/core/log';
import {useCloseWhenShown, useGoBack} from '@/core/navigation/useGoBack';
import {showResult} from '@/core/stores/overlay';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {showNotice} from '@/design-system/ZolvaToast';
import {pickPicture, type PickedPicture, type PictureSource} from '@/platform/pictures';
import {setHappyJourney} from '@/shell/rating/appRating';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {changePicture} from '../changes';
import {useIdentity} from '../useIdentity';

const SCREEN_VIEW_DELAY = 500;
const AVATAR_SIZE = 245;

const SOURCES = [
  {testID: UploadImageScreen.TAKE_PHOTO, title: 'Take a photo', itemIcon: 'Camera', value: 'camera'},
  {
    testID: UploadImageScreen.CHOOSE_PHOTO_GALLERY,
    title: 'Choose photo from gallery',
    titleNumberOfLines: 2,
    itemIcon: 'Gallery',
    value: 'gallery',
  },
] as const;

export function UpdateProfileImageScreen() {
  const {avatar} = useIdentity();
  const [isChoosing, setIsChoosing] = useState(false);
  const [picked, setPicked] = useState<PickedPicture>();
  const {run, isBusy: isSaving} = useChange(changePicture, {ownLoader: true, ownEnding: true});
  const insets = useSafeInsets();
  const goBack = useGoBack();
  const closeWhenShown = useCloseWhenShown();

  useEffect(() => {
    const timer = setTimeout(() => trackScreenView(ScreenName.CHANGE_PROFILE_PICTURE_SCREEN), SCREEN_VIEW_DELAY);
    return () => clearTimeout(timer);
  }, [isChoosing]);

  const pick = useGuardedAction(async (source: PictureSource) => {
    try {
      const outcome = await pickPicture(source, {width: 300, height: 400});
      if (outcome === 'refused')
        showNotice({
          title: 'Permission required',
          description: 'Please go to the setting and allow the permission to access the feature',
        });
      else if (outcome !== 'cancelled') setPicked(outcome);
    } catch (error) {
      log.warn('The picture could not be read:', error);
    }
    setIsChoosing(false);
  });

  async function handleProfileUpload(picture: PickedPicture) {
    const how = await run({picture});
    if (how?.kind === 'done') {
      const {avatar, profileCompletion} = how.answer ?? {};
      await storeProfile({avatar: textOf(avatar), profileCompletion});
      closeWhenShown();
      setHappyJourney(true);
    } else if (how?.kind === 'refused' && !how.isTold) {
      showNotice({...how.words, icon: 'Info'});
    } else if (how?.kind === 'unconfirmed') {
      if (!how.isTold) showResult(how.words);
      closeWhenShown();
    }
  }

  const choose = () => setIsChoosing(!isSaving);

  return (
    <ZolvaSafeAreaView pageTitle="Personal details" customNavCloseButton="ChevronLeft" bottomSpacer={false}>
      <View style={styles.page}>
        <ZolvaHeading align="center">Upload your profile picture.</ZolvaHeading>
        <View style={styles.portrait}>
          <ZolvaAvatar source={picked?.path ?? (avatar || 'defaultAvatar')} size={AVATAR_SIZE} onPress={choose} />
          {!picked && (
            <View style={styles.corner}>
              <ZolvaButton
                testID={UploadImageScreen.CHANGE_PICTURE}
                aria-label={avatar ? 'Change picture' : 'Add a picture'}
                type="circle"
                theme="secondary"
                icon={avatar ? 'Edit' : 'Add'}
                onPress={choose}
              />
            </View>
          )}
        </View>
      </View>
      {picked && (
        <View style={[styles.buttons, {marginBottom: insets.bottom}]}>
          <ZolvaButton
            testID={UploadImageScreen.SAVE}
            text="Save"
            align="center"
            showLoader={isSaving}
            onPress={() => handleProfileUpload(picked)}
          />
          <ZolvaButton
            testID={UploadImageScreen.CANCEL}
            text="Cancel"
            type="hyperLink"
            align="center"
            underLine
            upperCase={false}
            disabled={isSaving}
            onPress={goBack}
          />
        </View>
      )}
      <ZolvaBottomSheet
        open={isChoosing}
        setOpen={setIsChoosing}
        title="Upload a profile picture."
        closeButtonText="Close"
        minHeightPercent={50}>
        <ZolvaListView
          items={SOURCES}
          parentStyleCard
          clearHitState
          onPress={({selectedItem}) => pick(selectedItem.value)}
        />
      </ZolvaBottomSheet>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, gap: 24, padding: 16},
  portrait: {alignSelf: 'center', width: AVATAR_SIZE},
  corner: {position: 'absolute', right: 8, bottom: 8},
  buttons: {gap: 8, padding: 24},
});
