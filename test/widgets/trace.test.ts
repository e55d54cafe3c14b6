import { expect, it } from 'vitest';
import { latestStation, readTrace, traceSteps } from '@/widgets/data/trace';

it('a broken part of the courier’s text costs only its own station', () => {
  const Traces = [{ AcceptStation: '已揽收' }, { AcceptStation: '到达杭州', AcceptTime: ' 2024-03-09 08:05:00' }, null];
  const text = JSON.stringify({ State: '2', Traces });
  expect(traceSteps(readTrace(text)).map(({ title }) => title)).toEqual(['到达杭州', '已揽收']);
  expect(latestStation(text)).toEqual({ day: '03-09', time: '08:05', state: '派送中', station: '到达杭州' });

  for (const broken of ['{"Traces":{}}', '{"Traces":"无"}', '7']) {
    expect(traceSteps(readTrace(broken)), broken).toEqual([]);
    expect(latestStation(broken).station, broken).toBe('暂无物流信息');
  }
});
