const SEPARATOR = '##';

/** Reads "text##height". The text may hold the separator itself, so the last one counts. */
export function readInputReport(report: string): { text: string; height?: number } {
  const at = report.lastIndexOf(SEPARATOR);
  if (at < 0) return { text: report };
  const height = Number.parseInt(report.slice(at + SEPARATOR.length), 10);
  return { text: report.slice(0, at), height: height > 0 ? height : undefined };
}
