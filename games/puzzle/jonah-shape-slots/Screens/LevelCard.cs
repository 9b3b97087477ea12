namespace Kelmo.Games.JonasFormas;

/// <summary>
/// Before a level: its number, and the colour that counts in it. The way stays in sight, and the arrows below it say themselves
/// which of them count.
/// </summary>
static class LevelCard
{
    /// <summary>After the sound of the card; then one arrow after the other.</summary>
    const float First = 0.5f, Apart = 0.12f;

    const float High = 124;

    /// <param name="market">Filled when the card is seen.</param>
    public static SceneObject Build(int index, HJ2_LevelSettings settings, SceneObject market, Action close)
    {
        string title = LocalizationText2021.GetCorrectTextLocalized("FASE ", "PHASE ", "FASE ") + (index + 1);
        bool saysColour = Lessons.TellsSomethingElse(index);
        string words = saysColour ? Texts.Get($"only.{settings.ColorType}") : "";
        SceneObject marks = new("Marks");
        return new SceneObject("Level card", active: false)
        {
            Ui.Dimmed(0), new SpokenText(saysColour ? words : title) { Delay = First }, marks,
            new SceneObject("Panel", Place.Top(30 + High / 2))
            {
                new Panel(saysColour ? 680 : 340, High, title),
                new Prop(Pictures.Of(new(Way.Right, settings.ColorType)), at: (saysColour ? -276 : 0, -16), scale: 0.58f),
                new SceneObject("Text", at: (44, -12)) { new Label(words, Ui.Reading(530, 30)) },
            },
            new WhenShown(() => { if (saysColour) marks.Later(First, () => marks.Add(market.Children.Select((cell, i) => Mark(cell, i, settings)))); }),
            new WayOn(close, WayOn.Corner), TopRow.Home(),
        };
    }

    static Prop Mark(SceneObject cell, int i, HJ2_LevelSettings settings)
    {
        bool counts = settings.Counts(cell.Find<HJ2_PiecesBehaviour>()!.Piece);
        return new(counts ? Ui.Right : Ui.Wrong, cell.Position + new Vector2(32, 50), scale: 1.1f) { new PopIn(i * Apart) };
    }
}
