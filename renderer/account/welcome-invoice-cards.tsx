import type { CSSProperties, ReactNode } from 'react';
import { type DemoCard, WELCOME_DEMO_CARDS } from '#renderer/account/demo-cards.ts';
import { DemoInvoiceCard } from '#renderer/account/demo-invoice-card.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export type BackdropStage = 'welcome' | 'form' | 'handoff';

interface WelcomeInvoiceCardsProps {
  stage: BackdropStage;
  showInvoices: boolean;
  className?: string;
  children: ReactNode;
}

/** The space below the header, with invoices that drift around its content and draw back while the user is busy. */
export function WelcomeInvoiceCards({ stage, showInvoices, className, children }: WelcomeInvoiceCardsProps) {
  return (
    <div className={mergeClassNames('relative min-h-0 flex-1', className)}>
      <div aria-hidden className="[--card-scale:0.75] lg:[--card-scale:1]">
        {WELCOME_DEMO_CARDS.map((card, index) => (
          <DemoInvoiceCard
            key={`${card.site}${card.rotation}`}
            card={card}
            style={{ ...card.position, ...placeCard(card, index, showInvoices ? stage : 'away') }}
          />
        ))}
      </div>
      {/* Cards that a small window pushes behind the text fade away there. */}
      <div className="relative grid h-full min-h-90 place-items-center overflow-y-auto bg-[radial-gradient(closest-side,var(--canvas)_75%,transparent)] bg-size-[40rem_min(44rem,100%)] bg-center bg-no-repeat">
        {children}
      </div>
    </div>
  );
}

const motions = {
  away: { outward: 130, turn: 2, opacity: 0, easing: '0.3s cubic-bezier(0.36, 0, 0.66, -0.56)' },
  form: { outward: 10, turn: 1.1, opacity: 0.8, easing: '0.5s cubic-bezier(0.34, 1.56, 0.64, 1)' },
  handoff: { outward: 10, turn: 1.1, opacity: 0.45, easing: '0.5s cubic-bezier(0.34, 1.56, 0.64, 1)' },
  welcome: { outward: 0, turn: 1, opacity: 1, easing: '0.8s cubic-bezier(0.34, 1.31, 0.64, 1)' },
};

function placeCard({ position, rotation }: DemoCard, index: number, stage: keyof typeof motions): CSSProperties {
  const { outward, turn, opacity, easing } = motions[stage];
  const x = position.left === undefined ? outward : -outward;
  const y = position.top === undefined ? outward : -outward;
  const delays = { away: index * 0.02, form: (index % 2) * 0.02, handoff: (index % 2) * 0.02 };
  const delay = stage === 'welcome' ? (index % 2) * 0.1 + 0.4 : delays[stage];
  return {
    transform: `translate(${x}%, ${y}%) rotate(${rotation * turn}deg) scale(var(--card-scale))`,
    opacity,
    transition: `transform ${easing} ${delay}s, opacity ${easing} ${delay}s`,
  };
}
