import {useEffect} from 'react';
import {Dimensions, Platform} from 'react-native';
import {create} from 'zustand';
import {ZolvaConst, type ViewDimensions} from '@/design-tokens/enumerations';

/** What screens and components size themselves by, in layout points. */
export type AppDimensions = {
  platformOs: typeof Platform.OS;
  viewDimensions: ViewDimensions;
  width: number;
  height: number;
  /** The width available for content. */
  bodyWidth: number;
  bodyWidthFixed: number;
  colWidthFixed: number;
  /** Whether the side bar of wide layouts is shown. */
  showDrawer: boolean;
  drawerWidth: number;
  /** Where the body begins beside the side bar. */
  bodyDrawerOffset: number;
  viewDimensionsMd: number;
  viewDimensionsLg: number;
  smallDeviceBreakpoint: number;
};

const RESIZE_THROTTLE_MS = 200;

function sizeClassOf(width: number): ViewDimensions {
  if (width > ZolvaConst.viewDimensionsLg) return 'lg';
  return width > ZolvaConst.viewDimensionsMd ? 'md' : 'sm';
}

function bodyBesideDrawer(width: number, drawerWidth: number) {
  if (width > 1200) {
    return {bodyDrawerOffset: width / (width > 1500 ? 3 : 3.4), bodyWidthFixed: ZolvaConst.bodyWidthFixed};
  }
  const bodyDrawerOffset = drawerWidth + ZolvaConst.baseContainerSpacing;
  return {bodyDrawerOffset, bodyWidthFixed: width - bodyDrawerOffset - 2 * ZolvaConst.baseContainerSpacing + 8};
}

export function appDimensionsOf(width: number, height: number, platformOs: typeof Platform.OS): AppDimensions {
  const isPortrait = width < height;
  const viewDimensions = sizeClassOf(width);
  const showDrawer = width > 650 || (!isPortrait && platformOs !== 'web');
  const drawerWidth = width >= 1200 || (isPortrait && width > 902) ? 300 : 220;
  return {
    platformOs,
    viewDimensions,
    width,
    height,
    bodyWidth: viewDimensions === 'lg' ? ZolvaConst.bodyWidthFixedLg : width,
    showDrawer,
    drawerWidth,
    ...(showDrawer ? bodyBesideDrawer(width, drawerWidth) : {bodyDrawerOffset: 0, bodyWidthFixed: width}),
    colWidthFixed: ZolvaConst.colWidthFixed,
    viewDimensionsMd: ZolvaConst.viewDimensionsMd,
    viewDimensionsLg: ZolvaConst.viewDimensionsLg,
    smallDeviceBreakpoint: ZolvaConst.smallDeviceBreakpoint,
  };
}

function measureWindow() {
  const {width, height} = Dimensions.get('window');
  return appDimensionsOf(width, height, Platform.OS);
}

type LayoutStore = {appDimensions: AppDimensions; setAppDimensions: (appDimensions: AppDimensions) => void};

export const useAppDimensions = create<LayoutStore>(set => ({
  appDimensions: measureWindow(),
  setAppDimensions: appDimensions => set({appDimensions}),
}));

/** Keeps the layout store in step with the window. Mounted once, under the navigation root; draws nothing. */
export function UseAppDimensions() {
  useEffect(() => {
    let pending: ReturnType<typeof setTimeout> | undefined;
    const update = () => {
      pending = undefined;
      const {appDimensions, setAppDimensions} = useAppDimensions.getState();
      const measured = measureWindow();
      // Nearly everything on screen reads the record, so an equal one is not worth drawing again.
      if (measured.width !== appDimensions.width || measured.height !== appDimensions.height)
        setAppDimensions(measured);
    };
    update();
    const resizes = Dimensions.addEventListener('change', () => {
      pending ??= setTimeout(update, RESIZE_THROTTLE_MS);
    });
    return () => {
      resizes.remove();
      clearTimeout(pending);
    };
  }, []);
  return null;
}
