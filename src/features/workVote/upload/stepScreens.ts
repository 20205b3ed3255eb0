/*
 * Three upload screens that differ only in the form they hand to `StepFormScreen`: the first has
 * one fixed form, the others build theirs from `isTattoo`.
 */
import { StepFormScreen } from './StepFormScreen';
import { finishedForm, MODEL_FORM, processForm } from './stepForms';

export class WorkVoteUploadScreen extends StepFormScreen {
  protected override getForm() {
    return MODEL_FORM;
  }
}

export class WorkVoteUploadNextScreen extends StepFormScreen {
  protected override getForm(isTattoo: boolean) {
    return processForm(isTattoo);
  }
}

export class WorkVoteUploadEndScreen extends StepFormScreen {
  protected override getForm(isTattoo: boolean) {
    return finishedForm(isTattoo);
  }
}
