/*
 * Asks for feedback in two steps, a radio group of faces and then a text field, which share one
 * submit button. The step is derived from `isRated` and the length of the poll list, and the
 * titles, the body and the button's enabled state follow from it. Submitting the first step
 * reports the chosen face and moves on; submitting or skipping the second reports the face again,
 * with or without text. The main component owns the choice and the text, while the comment field
 * keeps only its focus. Once rated, there is no way back to the faces.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {TextInput} from '@/platform/text';
import {useIsDarkMode} from '../theme';
import {DimmingPressable} from '../theme/DimmingPressable';
import {inkOf, mutedInkOf, RAVEN, SUNSHINE} from '../theme/colors';
import {ZolvaButton} from '../ZolvaButton';
import {ZolvaIcon} from '../ZolvaIcon';
import {fieldStyles} from '../ZolvaInput/styles';
import {ZolvaText} from '../ZolvaText';

export type PollItem = {icon: string; label: string; isCustomIcon?: boolean};
/**
 * `item` is missing when there was no poll to answer, `comment` when the user skipped.
 */
export type FeedbackComment = {item?: PollItem; comment?: string};

/**
 * The order is the order on screen, and the position also goes into the test id: 'Terrible' ends
 * in `pollItem0`.
 */
export const defaultPollItems: readonly PollItem[] = [
  {icon: 'ConfundedFace', label: 'Terrible', isCustomIcon: false},
  {icon: 'ConfusedFace', label: 'Poor', isCustomIcon: false},
  {icon: 'NeutralFace', label: 'Average', isCustomIcon: false},
  {icon: 'HappyFace', label: 'Good', isCustomIcon: false},
  {icon: 'SmilingFace', label: 'Excellent', isCustomIcon: false},
];

type ZolvaFeedbackDrawProps = {
  testID?: string;
  /** An empty list goes straight to the comment. */
  pollItems?: readonly PollItem[];
  pollTitle?: string;
  pollSubTitle?: string;
  commentTitle?: string;
  commentSubTitle?: string;
  commentPlaceholderText?: string;
  /** Shows a counter; it does not stop the typing. */
  commentMaxLength?: number;
  submitText?: string;
  skipText?: string;
  /**
   * Fires at every press on a face, before the choice is submitted, so it may come several times
   * with different faces.
   */
  onPollItemPressed?: (item: PollItem) => void;
  onPollSubmit?: (item: PollItem) => void;
  /**
   * Serves both the submit and the skip button; a skip passes no `comment` key.
   */
  onCommentSubmit?: (feedback: FeedbackComment) => void;
};

/** Asks for a face, then for a comment. */
export function ZolvaFeedbackDraw(props: ZolvaFeedbackDrawProps) {
  const {testID, pollItems = defaultPollItems, submitText = 'Submit', skipText = 'Skip'} = props;
  const isDarkMode = useIsDarkMode();
  // -1 stands for no choice: it matches no face, and looking it up yields undefined, which keeps
  // the submit button disabled.
  const [chosenIndex, setChosenIndex] = useState(-1);
  const [isRated, setIsRated] = useState(false);
  const [comment, setComment] = useState('');

  // Only the position is stored and the item is looked up at each draw: after a press on the third
  // default face the index is 2 and the item 'Average'.
  const item = pollItems[chosenIndex];
  // With an empty list the comment step shows while `isRated` stays false, which also keeps the
  // skip button away, as that one appears only after a rating.
  const isCommenting = isRated || pollItems.length === 0;
  const title = isCommenting ? props.commentTitle : props.pollTitle;
  const subTitle = isCommenting ? props.commentSubTitle : props.pollSubTitle;
  const theme = isDarkMode ? 'primary' : 'secondary';

  function choose(face: PollItem, index: number) {
    props.onPollItemPressed?.(face);
    setChosenIndex(index);
  }

  // The same button serves both steps. In the comment step it reports and returns early; in the
  // poll step it switches to the comment and then reports the face.
  function handleSubmit() {
    if (isCommenting) return props.onCommentSubmit?.({item, comment});
    setIsRated(true);
    if (item) props.onPollSubmit?.(item);
  }

  // The submit button needs a chosen face in the first step and a non-empty comment in the second,
  // where a single space is enough. Skipping has no such condition.
  return (
    <View>
      {!!title && (
        <ZolvaText testID={partId(testID, 'title')} bold customSize={24}>
          {title}
        </ZolvaText>
      )}
      {!!subTitle && (
        <View style={styles.subTitle}>
          <ZolvaText testID={partId(testID, 'subTitle')} customSize={16}>
            {subTitle}
          </ZolvaText>
        </View>
      )}
      {isCommenting ? (
        <Comment {...props} comment={comment} onChange={setComment} />
      ) : (
        <View role="radiogroup" style={styles.faces}>
          {pollItems.map((face, index) => (
            <Face
              key={index}
              testID={partId(testID, `pollItem${index}`)}
              face={face}
              isChosen={index === chosenIndex}
              onPress={() => choose(face, index)}
            />
          ))}
        </View>
      )}
      <View style={styles.buttons}>
        <ZolvaButton
          testID={partId(testID, 'submitButton')}
          text={submitText}
          theme={theme}
          align="center"
          disabled={isCommenting ? !comment : !item}
          onPress={handleSubmit}
        />
        {isRated && (
          <ZolvaButton
            type="showMore"
            text={skipText}
            theme={theme}
            align="center"
            onPress={() => props.onCommentSubmit?.({item})}
          />
        )}
      </View>
    </View>
  );
}

type FaceProps = {testID?: string; face: PollItem; isChosen: boolean; onPress: () => void};

/**
 * The chosen face gets a fixed icon colour to go with its filled circle; the others leave the
 * colour to the icon. The press belongs to the outer element, so the label can be pressed as well.
 */
function Face({testID, face, isChosen, onPress}: FaceProps) {
  return (
    <DimmingPressable
      testID={testID}
      role="radio"
      aria-label={face.label}
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.face}>
      <View style={[styles.circle, isChosen && styles.chosen]}>
        <ZolvaIcon
          testID={partId(testID, 'icon')}
          icon={face.icon}
          customSize={48}
          customColor={isChosen ? RAVEN : undefined}
          pressable={false}
        />
      </View>
      <ZolvaText testID={partId(testID, 'text')} customSize={12}>
        {face.label}
      </ZolvaText>
    </DimmingPressable>
  );
}

type CommentProps = ZolvaFeedbackDrawProps & {comment: string; onChange: (comment: string) => void};

function Comment({testID, commentTitle, commentPlaceholderText, commentMaxLength, comment, onChange}: CommentProps) {
  const isDarkMode = useIsDarkMode();
  // Tracked only to take the placeholder away as soon as the field has focus, even while it is
  // still empty.
  const [isFocused, setIsFocused] = useState(false);
  const ink = inkOf(isDarkMode);
  const muted = mutedInkOf(isDarkMode);

  // The bottom line changes colour once there is text. The counter shows `12/200` for twelve
  // characters and a limit of 200; it counts UTF-16 units, so an emoji can add two. A limit of 0
  // hides it.
  return (
    <>
      <View style={[styles.commentBox, {borderColor: muted, borderBottomColor: comment ? SUNSHINE : ink}]}>
        <TextInput
          testID={partId(testID, 'comment')}
          aria-label={commentTitle ?? commentPlaceholderText}
          value={comment}
          placeholder={isFocused ? undefined : commentPlaceholderText}
          placeholderTextColor={ink}
          onChangeText={onChange}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={[fieldStyles.text, styles.comment, {color: ink}]}
        />
      </View>
      {!!commentMaxLength && (
        <ZolvaText testID={partId(testID, 'commentMaxLength')} colorFixed={muted}>
          {`${comment.length}/${commentMaxLength}`}
        </ZolvaText>
      )}
    </>
  );
}

/**
 * `chosen` is applied after `circle`, so its bottom margin of 16 replaces the 8. The radius of 24
 * is half of the 48 sides, which makes the circle round.
 */
const styles = StyleSheet.create({
  subTitle: {marginTop: 13},
  faces: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 32},
  face: {alignItems: 'center'},
  circle: {width: 48, height: 48, borderRadius: 24, marginBottom: 8},
  chosen: {backgroundColor: SUNSHINE, marginBottom: 16},
  commentBox: {
    borderWidth: 0.5,
    borderBottomWidth: 2,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    marginTop: 32,
    marginBottom: 4,
  },
  comment: {minHeight: 48, padding: 8},
  buttons: {paddingTop: 16, marginTop: 32},
});
