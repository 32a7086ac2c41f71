/** One glow, placed in a design space of 360 by 800. */
export type ZdsParticle = {
  /** "#" and six hexadecimal digits, or eight with the alpha last. */
  color?: string;
  opacity?: number;
  /**
   * x and y give the centre of the glow, and size its diameter.
   */
  x?: number;
  y?: number;
  size?: number;
  /** How far it drifts, in points. */
  translateRange?: number;
  /** Of one leg of the drift, in milliseconds. */
  duration?: number;
  /**
   * In milliseconds, before the drift sets out; the fading follows 500 and the swelling 1000
   * later.
   */
  delay?: number;
};

export const DESIGN_SPACE = {width: 360, height: 800};

export const DEFAULT_BACKGROUND_COLOR = '#0F0F0F';
export const DEFAULT_BLUR_TYPE = 'light';
export const DEFAULT_BLUR_AMOUNT = 25;
export const DEFAULT_SVG_BLUR_INTENSITY = 50;

export const DEFAULT_PARTICLES: readonly ZdsParticle[] = [
  {color: '#7FFBE766', opacity: 0.25, x: 80, y: 120, size: 300, translateRange: 30, duration: 8000, delay: 0},
  {color: '#4F7087', opacity: 0.2, x: 280, y: 350, size: 280, translateRange: 25, duration: 10000, delay: 2000},
  {color: '#4F7087B2', opacity: 0.15, x: 60, y: 650, size: 250, translateRange: 35, duration: 12000, delay: 4000},
  {color: '#642AB780', opacity: 0.18, x: 160, y: 280, size: 350, translateRange: 20, duration: 9000, delay: 6000},
];

/**
 * Fills what a particle leaves out. Its x and y reach presets alone, since completed() puts a
 * missing coordinate at 0.
 */
const plain = {
  color: '#FFFFFF80',
  opacity: 0.2,
  x: 180,
  y: 400,
  size: 250,
  translateRange: 30,
  duration: 8000,
  delay: 0,
};

/**
 * The particle wins over the base, and the base over the plain values. A key that is present but
 * undefined still overrides what came before it.
 */
export const createParticlePreset = (base: ZdsParticle, particles: readonly ZdsParticle[]): ZdsParticle[] =>
  particles.map(particle => ({...plain, ...base, ...particle}));

/**
 * Takes place, size and delay from the default particles, but not their range and duration, which
 * become 30 and 8000 for each glow. Give one colour for each default particle, in the same order.
 */
const preset = (opacity: number, colors: string[]) =>
  createParticlePreset(
    {opacity},
    DEFAULT_PARTICLES.map(({x, y, size, delay}, index) => ({x, y, size, delay, color: colors[index]})),
  );

export const PARTICLE_PRESETS = {
  oceanic: preset(0.3, ['#4A90E2', '#4A90E2', '#4A90E2', '#4A90E2']),
  sunset: preset(0.25, ['#FF6B6B', '#FFD93D', '#FF8E53', '#FF4757']),
  forest: preset(0.2, ['#2ECC71', '#27AE60', '#16A085', '#1E8449']),
  aurora: preset(0.18, ['#9B59B6', '#3498DB', '#1ABC9C', '#E74C3C']),
  monochrome: preset(0.15, ['#FFFFFF40', '#CCCCCC60', '#99999980', '#666666A0']),
};

/** A particle with its gaps filled. A size, strength, range or duration of 0 counts as missing. */
export const completed = (particle: ZdsParticle) => ({
  color: particle.color ?? plain.color,
  opacity: particle.opacity || plain.opacity,
  x: particle.x ?? 0,
  y: particle.y ?? 0,
  size: particle.size || plain.size,
  translateRange: particle.translateRange || plain.translateRange,
  duration: particle.duration || plain.duration,
  delay: particle.delay ?? 0,
});

export function extractColorAndOpacity(color: string) {
  // Other forms, such as '#4F7087' or an rgba() text, come back unchanged with an opacity of 1.
  if (color.length !== 9 || !color.startsWith('#')) return {color, opacity: 1};
  // '#642AB780' becomes '#642AB7' with 128 / 255, about 0.5.
  return {color: color.slice(0, 7), opacity: parseInt(color.slice(7), 16) / 255};
}
