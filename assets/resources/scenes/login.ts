import { defineScene, make, node, Scene } from '@quorvane/stage';
import { launchPicture } from '#assets/kit/launchPicture';
import { localText } from '#assets/kit/localText';
import { consentButton, consentPanel, words } from '#assets/kit/login/consent';
import { signInPanel } from '#assets/kit/login/signInPanel';
import { termsWindow } from '#assets/kit/login/termsWindow';
import { sheet } from '#assets/kit/pictures';
import { at } from '#assets/kit/place';
import { addWindowsLayer } from '#assets/kit/windowsLayer';
import { StatusBarComponent } from '#scripts/meta/components/interface/StatusBarComponent';
import {
  AcceptToPlayWindowConfirmationComponent,
  PlayButtonConfirmationComponent,
  TermsPanelConfirmationComponent,
} from '#scripts/meta/windows/terms/confirmations';

/** For platforms on which the player signs in and accepts the terms before the game starts. */
export default defineScene(() => {
  const terms = consentPanel(TermsPanelConfirmationComponent, {
    name: 'termsPanel',
    size: { width: 1500, height: 300 },
    parts: [words('termsPanelText', { x: -230, width: 880, height: 170 })],
    accept: consentButton('termsPanelAccept', { x: 480 }),
  });
  const acceptToPlay = consentPanel(AcceptToPlayWindowConfirmationComponent, {
    name: 'acceptToPlay',
    size: { width: 960, height: 560 },
    parts: [
      words('acceptToPlayTitle', { y: 140, width: 800, height: 90 }, 60),
      words('acceptToPlayText', { y: 10, width: 800, height: 130 }),
    ],
    accept: consentButton('acceptToPlayClose', { y: -250 }),
  });
  const play = consentButton('play', { y: -320 });
  const playButton = node({ name: 'playButton', active: false, children: [play] }).attach(
    make(PlayButtonConfirmationComponent, { _acceptButton: play.getComponent('Button') }),
  );
  const status = localText('button', { name: 'text', label: { fontSize: 44, wrap: false } });
  const statusBar = node({
    name: 'statusBar',
    width: 1100,
    height: 100,
    active: false,
    components: [
      sheet('bubbles/tooltip'),
      at({ horizontalCenter: 0, top: 40 }),
      make(StatusBarComponent, { _translator: status.label }),
    ],
    children: [status.node],
  });
  terms.attach(at({ horizontalCenter: 0, bottom: 40 }));
  const canvas = node({
    children: [
      launchPicture(),
      playButton,
      signInPanel({ y: -120 }),
      statusBar,
      terms,
      acceptToPlay,
      termsWindow(),
    ],
  });
  return new Scene('login', addWindowsLayer(canvas));
});
