import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { boldText, centred, row, text } from '@/src/themes/looks';
import { signInPage } from '@/src/themes/signInLooks';

const box = { padding: Metrics.semiMargin, backgroundColor: '#fff', borderWidth: 0.5, borderColor: '#DEDEDE' } satisfies Style;
const boxTitle = { ...boldText(16, '#000'), textAlign: 'center' } satisfies Style;
const wideButton = { ...row, ...centred, height: 44, marginTop: Metrics.baseMargin } satisfies Style;

const networkButton = (backgroundColor: string) => ({
  button: { ...wideButton, backgroundColor },
  buttonText: text(17, '#fff'),
  image: { width: 24, height: 44 },
});

export const signIn = {
  $rules_appleSignIn: networkButton('#000'),
  $rules_facebookSignIn: networkButton('#4b6ca9'),
  $rules_gridElements: {
    ...signInPage,
    loginForm: box,
    spinner: { flex: 1, ...centred },
    zuventaContainer: { marginTop: Metrics.baseMargin },
    zuventaText: { ...text('medium', Colors.grayVariant), marginBottom: Metrics.doubleBaseMargin },
  },
  $rules_loginForm: {
    fbButtonContainer: { marginTop: Metrics.baseMargin },
    loginContainer: box,
    titleContainer: { marginBottom: Metrics.baseMargin },
    titleContent: boxTitle,
    buttonWrapper: { marginTop: Metrics.semiMargin },
    forgotPasswordContainer: { marginTop: Metrics.semiMargin },
    forgotPasswordContent: { ...text(15, '#000'), textAlign: 'center' },
  },
  $rules_navigation: {
    navigationContainer: {},
  },
  $rules_signInWithFaceId: {
    button: { ...wideButton, backgroundColor: '#fff', borderWidth: 1 },
    text: text(15, '#000'),
  },
  $rules_signUpButton: {
    registerContainer: box,
    registerTitleContent: boxTitle,
    registerTextContent: { ...text(12), textAlign: 'center', marginVertical: Metrics.baseMargin },
    outlineButton: { borderWidth: 1, borderColor: '#000000', backgroundColor: Colors.transparent },
  },
} satisfies Sheets;
