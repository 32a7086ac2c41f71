/**
 * Holds the colours of this feature: one gold on its own and two sets with the same keys, one for
 * each theme.
 */
export const GOLD = '#fdca06';

export const palettes = {
  light: {
    cardTop: '#DFD49F',
    card: '#D4D9DB',
    terms: '#4D4E4F',
    prizeCard: '#E0E2E4',
    prizeText: '#000000',
    hairlines: ['rgba(255, 255, 255, 0.48)', 'rgba(0, 0, 0, 0.1)'],
  },
  dark: {
    cardTop: '#3a3822',
    card: '#1f2427',
    terms: '#F0F1F2',
    prizeCard: '#14191f',
    prizeText: '#ffffff',
    hairlines: ['rgba(255, 255, 255, 0.16)', 'rgba(0, 0, 0, 0.4)'],
  },
};
