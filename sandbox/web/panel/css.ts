/**
 * Styles the workbench, which renders this text in a style element. The custom properties on
 * `.workbench` are inherited by what lies within, so a shared colour is changed there.
 * `min-height: 0` lets a panel become shorter than its content, which is what makes its `.scrolls`
 * lists scroll instead of stretching the page. Selected buttons are styled by `aria-pressed`, so
 * markup and looks cannot disagree. The `ios` or `android` class on `.phone` picks the bezel and
 * the place of the status bar. That bar and the iOS notch have `pointer-events: none`, so touches
 * reach the frame beneath.
 */
export const css = `
.workbench {
  --text: #ece8e1; --muted: #918d86; --line: #2b2b30; --raised: #26262b; --accent: #e5b769;
  position: fixed; inset: 0; overflow: auto;
  display: grid; grid-template: minmax(0, 1fr) / 310px minmax(430px, 1fr) minmax(260px, 360px);
  background: radial-gradient(circle at 48% 42%, #35322f, #131315 62%);
  color: var(--text); color-scheme: dark;
  font: 13px/1.45 system-ui, -apple-system, 'Segoe UI', sans-serif;
}
.workbench * { box-sizing: border-box; }
.workbench code, .workbench kbd { font: 11.5px/1.5 ui-monospace, Menlo, Consolas, monospace; }
.workbench button, .workbench a { all: unset; box-sizing: border-box; cursor: pointer; }
.workbench :focus-visible { outline: 2px solid var(--accent); outline-offset: -2px; }

.panel {
  display: flex; flex-direction: column; margin: 14px; padding: 4px 16px 16px; min-height: 0;
  border: 1px solid var(--line); border-radius: 16px; background: #1a1a1dd9;
}
.panel h1 { margin: 14px 0 0; font-size: 20px; letter-spacing: -0.3px; }
.panel h1 span { color: var(--accent); font-weight: 400; }
.panel h2 {
  display: flex; justify-content: space-between; margin: 18px 0 8px;
  color: var(--muted); font-size: 11px; letter-spacing: 0.8px; text-transform: uppercase;
}
.panel h2 label { display: flex; align-items: center; font-weight: 400; letter-spacing: 0; text-transform: none; }
.panel h2 input { margin: 0 6px 0 0; accent-color: var(--accent); }
.panel > input { margin-bottom: 6px; padding: 8px 10px; border: 0; border-radius: 8px; background: var(--raised); color: inherit; font: inherit; }
.scrolls { flex: 1; min-height: 80px; overflow-y: auto; scrollbar-width: thin; }
.hint { margin: 8px 0 0; color: var(--muted); font-size: 12px; }
.hint code { color: var(--text); }

.segments { display: flex; padding: 3px; border-radius: 10px; background: var(--raised); }
.segments button { flex: 1; padding: 6px; border-radius: 7px; text-align: center; }
.segments [aria-pressed='true'] { background: var(--accent); color: #1a1a1d; font-weight: 600; }
.rows button { display: flex; width: 100%; align-items: center; justify-content: space-between; padding: 6px 10px; border-radius: 8px; }
.rows button:hover { background: var(--raised); }
.rows button[aria-pressed='true'] { background: #e5b7691f; color: var(--accent); }
.rows code { color: var(--muted); }
.rows h3 { position: sticky; top: 0; margin: 0; padding: 8px 10px 4px; background: #1a1a1d; color: var(--accent); font-size: 11px; }
.routes button { gap: 10px; padding-block: 4px; white-space: nowrap; }
.routes code { overflow: hidden; text-overflow: ellipsis; }

.stack { margin: 0; color: var(--accent); }
.log { margin: 0; padding: 0; list-style: none; }
.log li { padding: 7px 0; border-top: 1px solid var(--line); }
.log b { font-weight: 600; }
.log summary { overflow: hidden; cursor: pointer; white-space: nowrap; text-overflow: ellipsis; }
.log code { color: var(--muted); }
.log [open] summary code { display: none; }
.log pre { margin: 4px 0 0; white-space: pre-wrap; overflow-wrap: anywhere; }

.stage { display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 16px; }
.phone {
  position: relative; padding: 11px; border-radius: 54px; background: #050506;
  box-shadow: 0 0 0 2px #55555c, 0 0 0 4px #1d1d20, 0 30px 70px #000a;
}
.phone iframe { display: block; border: 0; border-radius: 43px; background: #fff; color-scheme: light; }
.phone.ios::after {
  content: ''; position: absolute; top: 10px; left: 50%; width: 150px; height: 29px; translate: -50%;
  border-radius: 0 0 19px 19px; background: #050506; pointer-events: none;
}
.status-bar { position: absolute; display: flex; align-items: center; gap: 5px; color: #fff; pointer-events: none; }
.status-bar b { flex: 1; }
.ios .status-bar { inset: 11px 36px auto 46px; height: 44px; font-size: 15px; mix-blend-mode: difference; }
.phone.android { padding: 32px 9px 14px; border-radius: 32px; }
.android iframe { border-radius: 4px 4px 20px 20px; }
.android .status-bar { inset: 6px 26px auto; height: 24px; }

.keys { display: flex; gap: 8px; }
.keys button, .keys a { padding: 7px 14px; border-radius: 16px; background: var(--raised); }
.keys button:hover, .keys a:hover { color: var(--accent); }
.keys kbd { color: var(--muted); }
`;
