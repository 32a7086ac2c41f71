type Stops<Value> = [Value, Value, ...Value[]];

/** At least two colours, as every platform demands, each with its place. */
export function stopsOf(given: readonly string[], places?: readonly number[]) {
  const [first = 'transparent', second = first, ...others] = given;
  const colors: Stops<string> = [first, second, ...others];
  const locations = places?.length === colors.length ? places : colors.map((_, index) => index / (colors.length - 1));
  return {colors, locations: locations as Stops<number>};
}

/** The ends, in fractions of the box, of the line on which CSS lays a gradient: it just covers the far corners. */
export function gradientLine(angle: number, {width, height}: {width: number; height: number}) {
  const radians = (angle * Math.PI) / 180;
  const [across, down] = [Math.sin(radians), -Math.cos(radians)];
  const reach = (Math.abs(width * across) + Math.abs(height * down)) / 2;
  const [x, y] = [(across * reach) / width, (down * reach) / height];
  return {start: {x: 0.5 - x, y: 0.5 - y}, end: {x: 0.5 + x, y: 0.5 + y}};
}
