using SkiaSharp;

namespace Kelmo.Games.Casamento2;

/// <summary>Hearts, rascals and clock; over them the white, and on it the cards before and after each round.</summary>
static class Hud
{
    /// <param name="intruders">In each round.</param>
    public static Canvas Build(IEnumerable<int> intruders, int hearts)
    {
        var time = new Label("", Plate.Style);
        var white = new Cover();
        PBC2_UIManager ui = null!;
        var move = new FirstMove(() => !ui.m_timer.Stopped);
        SceneObject[] begin = [.. intruders.Select((count, round) => RoundCard.Make(round, count, () => ui.OnRoundBeginClick()))];
        SceneObject[] won = [.. Texts.Story("won").Select(words => new EndPanel(Texts.Get("won"), words.Now, leave: PBC2_UIManager.OnExitClick, next: () => ui.OnRoundWinClick(), shows: RoundCard.Won()))];
        EndPanel late = LastPicture.Lost("late", Why.Time), lost = LastPicture.Lost("lost", Why.Hearts);
        ui = new PBC2_UIManager
        {
            m_whiteImage = white, m_timer = new Timer { TextSink = time, Runs = () => move.IsMade }, m_xMarks = TopRow.Hearts(hearts),
            m_intruderCountText = TopRow.Count(Pictures.GrumoHead),
            m_roundBeginPopup = begin, m_roundWinPopup = won, m_timeoutPopup = late, m_losePopup = lost,
        };
        foreach (SceneObject end in won.Append(late).Append(lost)) end.Find<Curtain>()!.Colour = SKColors.Transparent;              // the white is enough
        foreach (SceneObject later in begin.Skip(1).Concat(won).Append(late).Append(lost)) later.IsFarOff = true;
        return new Canvas("Hud")
        {
            ui, move, ui.m_timer,
            TopRow.Pause(WeddingFeastIntruders.Game), ui.m_xMarks, ui.m_intruderCountText, TopRow.Clock(time),
            white, begin, won, late, lost,
        };
    }
}
