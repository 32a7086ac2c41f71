import {type ComponentType, useId} from 'react';
import Svg, {ClipPath, Defs, G, Path} from 'react-native-svg';
import {AROUND_BADGE, type Drawing, GRID, pathsOf, type Shape} from './drawing';

export type IconProps = {
  width?: number;
  height?: number;
  color?: string;
  accentColor?: string;
  /** Not by `style`: on a phone the library applies that to the view and again to the drawing. */
  opacity?: number;
  testID?: string;
};

/** A drawing that fits itself into the given size. It is silent: whoever places it gives the spoken name. */
export type Icon = ComponentType<IconProps>;

export function createIcon({shapes, badge, viewBox = GRID}: Drawing): Icon {
  return function Icon({width = 16, height = width, color = '#000', accentColor, opacity, testID}: IconProps) {
    // In the browser all icons share one document, and a clip path inside a hidden screen stops working.
    const clipId = `badge${useId().replace(/\W/g, '')}`;
    const draw = (list: Shape[]) =>
      pathsOf(list, {color, accentColor}).map((path, index) => <Path key={index} {...path} />);

    return (
      <Svg width={width} height={height} viewBox={viewBox} opacity={opacity} testID={testID}>
        {badge ? (
          <>
            <Defs>
              <ClipPath id={clipId}>
                <Path d={AROUND_BADGE} />
              </ClipPath>
            </Defs>
            <G clipPath={`url(#${clipId})`}>{draw(shapes)}</G>
            {draw(badge)}
          </>
        ) : (
          draw(shapes)
        )}
      </Svg>
    );
  };
}

export function createIcons<Name extends string>(drawings: Record<Name, Drawing>) {
  const icons = Object.entries<Drawing>(drawings).map(([name, drawing]) => [name, createIcon(drawing)]);
  return Object.fromEntries(icons) as Readonly<Record<Name, Icon>>;
}
