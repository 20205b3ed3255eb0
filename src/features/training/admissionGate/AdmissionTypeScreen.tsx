/*
 * Offers the admission kinds as cards and lets a tap through to a form only when every gate is
 * passed. A tap runs the checks in order and stops at the first that fails, opening the letter or
 * the guarantee dialog where one is needed. The state holds just which of the two dialogs is open.
 * Agreeing to a letter stores its mark but does not go on, so the card has to be tapped again.
 */
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { passesPhoneGate } from '@/app/phoneGate';
import { hasSeen, markSeen } from '@/app/storage/seenMarks';
import { TrainingPicture } from '@/assets/training/TrainingPicture';
import { KindCard } from '@/components/cards/KindCard';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { SignedOnlyDialog } from '../components/SignedOnlyDialog';
import { ADMISSION_KINDS, type AdmissionKind } from './admissionKinds';
import { AdmissionLetter } from './AdmissionLetter';

interface State {
  /** The kind whose letter is open. */
  letter?: AdmissionKind;
  showsSignedOnly?: boolean;
}

/** Leads to an admission form, past three gates: a bound phone, the commitment letter, the guarantee. */
export class AdmissionTypeScreen extends WhiteScreen<'AdmissionType', State> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="选择发布" />;
  }

  override renderBody() {
    return ADMISSION_KINDS.map((kind) => (
      <KindCard
        key={kind.form}
        hasArrow
        picture={<TrainingPicture subject={kind.picture} />}
        title={kind.title}
        line={kind.subtitle}
        onPress={() => this._choose(kind)}
      />
    ));
  }

  override renderFloatViews() {
    const { letter, showsSignedOnly } = this.state;
    return (
      <>
        <SignedOnlyDialog
          visible={showsSignedOnly}
          onCancel={this._closeDialogs}
          onConfirm={this._explainSigning}
        />
        {letter && (
          <AdmissionLetter kind={letter} onAgreed={() => this.agree(letter)} onCancel={this._closeDialogs} />
        )}
      </>
    );
  }

  /**
   * Each kind has its own readKey, so agreeing to the apprentice letter leaves the class letter to
   * be read.
   */
  private agree({ readKey }: AdmissionKind) {
    this._closeDialogs();
    markSeen(readKey);
  }

  /**
   * The phone check and the stored mark are both awaited, which leaves time for another tap before
   * the first has finished.
   */
  private readonly _choose = oneAtATime(async (kind: AdmissionKind) => {
    if (!(await passesPhoneGate(this.nav))) return;
    // The letter comes before the guarantee: a user without `bao` still has to agree to it first,
    // and sees the other dialog on the next tap.
    if (!(await hasSeen(kind.readKey))) this.setState({ letter: kind });
    else if (this.ownerInfo.bao) this.nav.push(kind.form);
    else this.setState({ showsSignedOnly: true });
  });

  /**
   * Clearing `letter` unmounts it, so its tick and countdown are gone as well.
   */
  private readonly _closeDialogs = () => this.setState({ letter: undefined, showsSignedOnly: false });

  private readonly _explainSigning = () => {
    this._closeDialogs();
    navigation.push('SignTattoo');
  };
}
