import {Dimensions, PixelRatio} from 'react-native';

const REFERENCE = {width: 375, height: 812};

// Measured once, so that sizes do not jump when the phone is turned.
const {width, height} = Dimensions.get('window');

const scaled = (size: number, factor: number) => Math.round(PixelRatio.roundToNearestPixel(size * factor)) - 1;

/** A size designed for the reference phone, scaled to this window's width. */
export const actuatedNormalize = (size: number) => scaled(size, width / REFERENCE.width);
export const actuatedNormalizeVertical = (size: number) => scaled(size, height / REFERENCE.height);

export const isTab = () => width > 550;
export const isScreenHeight770 = () => height > 740 && height < 760;
