import { loadAsync } from 'expo-font';

const SYSTEM_FACES = ['Roboto', 'Helvetica Neue', 'Segoe UI', 'Arial', 'Liberation Sans', 'DejaVu Sans'];

/** Left to itself, a browser falls back to a face with serifs. */
export const loadFont: typeof import('./font').loadFont = (family, file) =>
  loadAsync({ [family]: file }).catch(() => {
    document.fonts.add(new FontFace(family, SYSTEM_FACES.map((face) => `local("${face}")`).join(', ')));
  });
