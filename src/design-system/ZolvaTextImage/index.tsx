import type {ReactNode} from 'react';
import {Image, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {SUNSHINE} from '../theme/colors';
import {ZolvaIcon, type ZolvaIconProps} from '../ZolvaIcon';

type PictureProps = Pick<ZolvaIconProps, 'icon' | 'customIcon'> & {
  testID?: string;
  /** Without it the icon is drawn. */
  image?: ImageSourcePropType;
  /** The sides of the picture, or a number for the icon. */
  size?: number | {width?: number; height?: number};
  iconColor?: string;
};

type ZolvaTextImageProps = PictureProps & {
  children?: ReactNode;
  alignImage?: 'left' | 'right';
  /** How far the text lies over the picture. */
  overlap?: number;
  /** How far the picture reaches past the edge on its own side. */
  overlapImage?: number;
  imageOffsetTop?: number;
};

/** A block of text with a picture tucked under one of its ends. */
export function ZolvaTextImage(props: ZolvaTextImageProps) {
  const {children, alignImage = 'right', overlap = 20, overlapImage = 20, imageOffsetTop = 0} = props;
  const isLeft = alignImage === 'left';
  const [outer, inner] = [-overlapImage, -Math.abs(overlap)];
  const margins = {marginLeft: isLeft ? outer : inner, marginRight: isLeft ? inner : outer, marginTop: imageOffsetTop};

  return (
    <View style={[styles.row, {flexDirection: isLeft ? 'row' : 'row-reverse'}, !isLeft && styles.fromStart]}>
      <View style={[styles.picture, margins]}>
        <Picture {...props} />
      </View>
      <View style={styles.text}>{children}</View>
    </View>
  );
}

function Picture({testID, image, size = {}, iconColor = SUNSHINE, icon, customIcon}: PictureProps) {
  const {width = 55, height = 65} = typeof size === 'number' ? {} : size;
  if (image)
    return <Image testID={partId(testID, 'image')} source={image} resizeMode="cover" style={{width, height}} />;
  const customSize = typeof size === 'number' ? size : undefined;
  return (
    <ZolvaIcon
      testID={partId(testID, 'icon')}
      icon={icon}
      customIcon={customIcon}
      customSize={customSize}
      customColor={iconColor}
    />
  );
}

const styles = StyleSheet.create({
  row: {alignItems: 'center'},
  fromStart: {justifyContent: 'flex-end'},
  picture: {minWidth: 50},
  text: {flexShrink: 1, justifyContent: 'center'},
});
