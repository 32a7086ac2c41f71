import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {RadioCircle} from '../RadioCircle';
import {ZolvaAvatar} from '../ZolvaAvatar';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {iconColor, isInverted, isRadio, textColor, trailingIcon, type ListRow} from './look';

const DIMMED = 0.45;

export function RowContent({row, index}: {row: ListRow; index: number}) {
  const {list, item, isSelected, isDarkMode} = row;
  const {customContent} = item;
  const actionIcon = trailingIcon(row);

  return (
    <View style={[styles.row, list.alignItemsTop && styles.top]}>
      {item.customIconContent ? <View>{item.customIconContent}</View> : <Leading row={row} />}
      <Texts row={row} />
      {!!actionIcon && (
        <View style={styles.trailing}>
          <RowIcon row={row} icon={actionIcon} size={list.parentStyleSwitch ? 24 : 16} />
        </View>
      )}
      {!!customContent && (
        <View testID={partId(list.testID, 'customContent')} style={styles.trailing}>
          {typeof customContent === 'function' ? customContent(isSelected, isDarkMode, index) : customContent}
        </View>
      )}
    </View>
  );
}

function Leading({row}: {row: ListRow}) {
  const {list, item} = row;
  if (isRadio(item)) {
    return (
      <View style={styles.radio}>
        <RadioCircle testID={list.testID} isSelected={row.isSelected} isDarkMode={row.isDarkMode} />
      </View>
    );
  }
  if (item.itemImage) {
    return (
      <View style={styles.avatar}>
        <ZolvaAvatar testID={partId(list.testID, 'avatar')} source={item.itemImage} size={50} pressable={false} />
      </View>
    );
  }
  if (!item.itemIcon) return null;
  const ground = item.itemIconBg || list.itemsIconBg;
  return (
    <View style={[styles.icon, !!ground && [styles.iconGround, {backgroundColor: ground}]]}>
      <RowIcon row={row} icon={item.itemIcon} size={ground ? 16 : 24} hasGround={!!ground} />
    </View>
  );
}

function Texts({row}: {row: ListRow}) {
  const {list, item} = row;
  const color = textColor(row);
  const opacity = item.disablePressable && !item.disableFixedColor ? DIMMED : 1;
  const idOf = (part: string) => partId(list.testID, `${part}-${item.testID ?? ''}`);

  return (
    <View
      style={[
        styles.texts,
        !!(item.itemImage || item.itemIcon) && styles.indented,
        {minHeight: list.listItemTextCustomHeight || 20},
      ]}>
      {!!item.title && (
        <ZolvaText
          testID={idOf('heading')}
          customSize={item.titleSize ?? 16}
          numberOfLines={item.titleNumberOfLines || 1}
          colorFixed={item.CustomTitleColor || color}
          bold={item.boldTitle || row.isSelected}
          fontWeightLight={false}
          mutedOpacity={opacity}>
          {item.title}
        </ZolvaText>
      )}
      {!!item.subTitle && (
        <View style={!!item.title && styles.subTitle}>
          <ZolvaText
            testID={idOf('subTitle')}
            customSize={item.subTitleSize}
            numberOfLines={item.subTitleNumberOfLines}
            bold={item.boldSubTitle}
            colorFixed={color}
            mutedOpacity={opacity}>
            {String(item.status).toLowerCase() === 'disabled' ? `Disabled | ${item.subTitle}` : item.subTitle}
          </ZolvaText>
        </View>
      )}
      {item.subTitleContent}
      {!!item.body && (
        <View style={styles.bodyLine}>
          {item.bodyIcon}
          <View style={styles.body}>
            <ZolvaText testID={idOf('body')} numberOfLines={item.bodyNumberOfLines} colorFixed={color}>
              {item.body}
            </ZolvaText>
          </View>
        </View>
      )}
    </View>
  );
}

function RowIcon({
  row,
  icon,
  size,
  hasGround = false,
}: {
  row: ListRow;
  icon: string;
  size: number;
  hasGround?: boolean;
}) {
  return (
    <ZolvaIcon
      testID={partId(row.list.testID, 'icon')}
      icon={icon}
      customSize={size}
      customColor={iconColor(row, hasGround)}
      // White would vanish on the light ground of a selected row.
      isOnDarkContext={row.list.isOnDarkContext && !isInverted(row)}
      mutedOpacity={row.item.disablePressable ? DIMMED : 1}
      pressable={false}
    />
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', width: '100%'},
  top: {alignItems: 'flex-start'},
  radio: {marginRight: 8},
  avatar: {width: 50, marginRight: -5},
  icon: {alignSelf: 'flex-start', width: 24},
  iconGround: {borderRadius: 8, padding: 4},
  texts: {flex: 1, maxWidth: '78%', justifyContent: 'center'},
  indented: {paddingLeft: 16},
  subTitle: {marginTop: 4},
  bodyLine: {flexDirection: 'row', alignItems: 'center', gap: 6},
  body: {flexShrink: 1},
  trailing: {marginLeft: 'auto', maxWidth: '50%', paddingLeft: 8},
});
