using SkiaSharp;

namespace Kelmo.Games.Casamento2;

/// <summary>Hearts, rascals and clock; over them the white, and on it the cards before and after each round.</summary>
sealed class Hud : Canvas
{
    readonly Label timeLeft = new("", Plate.Style);
    readonly Timer timer = new();
    readonly FirstMove move;
    readonly HeartRow hearts;
    readonly Tally rascals = TopRow.Count(Pictures.GrumoHead);
    readonly Cover white = new();
    readonly SceneObject[] cards, praises;
    readonly EndPanel late = LastPicture.Lost("late", Why.Time), lost = LastPicture.Lost("lost", Why.Hearts);
    readonly PBC2_UIManager ui;

    /// <param name="intruders">In each round.</param>
    public Hud(IEnumerable<int> intruders, int hearts) : base("Hud")
    {
        this.hearts = TopRow.Hearts(hearts);
        move = new(() => !timer.Stopped);
        (timer.TextSink, timer.Runs) = (timeLeft, () => move.IsMade);
        cards = [.. intruders.Select((count, round) => RoundCard.Make(round, count, Begin))];
        praises = [.. Texts.Story("won").Select(words => Praise(words.Now))];
        ui = new()
        {
            m_whiteImage = white, m_timer = timer, m_xMarks = this.hearts, m_intruderCountText = rascals,
            m_roundBeginPopup = cards, m_roundWinPopup = praises, m_timeoutPopup = late, m_losePopup = lost,
        };
        foreach (SceneObject end in praises.Append(late).Append(lost)) end.Find<Curtain>()!.Colour = SKColors.Transparent;              // the white is enough
        foreach (SceneObject later in cards.Skip(1).Concat(praises).Append(late).Append(lost)) later.IsFarOff = true;
        Add(ui);
        Add(move);
        Add(timer);
        Add([TopRow.Pause(WeddingFeastIntruders.Game), this.hearts, rascals, TopRow.Clock(timeLeft), white, .. cards, .. praises, late, lost]);
    }

    void Begin() => ui.OnRoundBeginClick();

    void GoOn() => ui.OnRoundWinClick();

    EndPanel Praise(string words) => new(Texts.Get("won"), words, leave: PBC2_UIManager.OnExitClick, next: GoOn, shows: RoundCard.Won());
}
