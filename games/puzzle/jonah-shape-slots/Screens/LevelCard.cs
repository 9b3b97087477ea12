namespace Kelmo.Games.JonasFormas;

/// <summary>Before a level: its number, and the colour that counts in it. The way stays in sight, and the arrows below it say themselves which of them count.</summary>
static class LevelCard
{
    /// <summary>After the sound of the card; then one arrow after the other.</summary>
    const float First = 0.5f, Apart = 0.12f;

    /// <param name="market">Filled when the card is seen.</param>
    public static SceneObject Build(int index, HJ2_LevelSettings settings, SceneObject market, Action close)
    {
        bool isOneColour = settings.OtherColor is null;
        string words = Texts.Get(isOneColour ? "lay" : $"only.{settings.ColorType}"), title = LocalizationText2021.GetCorrectTextLocalized("FASE ", "PHASE ", "FASE ") + (index + 1);
        float high = isOneColour ? 146 : 112;
        SceneObject marks = new("Marks");
        return new SceneObject("Level card")
        {
            Ui.Dimmed(0), new SpokenText(words) { Delay = First }, marks,
            new SceneObject("Panel", Place.Top(30 + high / 2)) { new Panel(640, high, title), new SceneObject("Text", at: (0, -high / 8)) { new Label(words, Ui.Reading(590, 30)) } },
            new WhenShown(() => { if (!isOneColour) marks.Later(First, () => marks.Add(market.Children.Select((cell, i) => Mark(cell, i, settings)))); }),
            new WayOn(close, WayOn.Corner), TopRow.Home(),
        };
    }

    static Prop Mark(SceneObject cell, int i, HJ2_LevelSettings settings) =>
        new(settings.Counts(cell.Find<HJ2_PiecesBehaviour>()!.Piece) ? Ui.Right : Ui.Wrong, cell.Position + new Vector2(32, 50), scale: 1.1f) { new PopIn(i * Apart) };
}
