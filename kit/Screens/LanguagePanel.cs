using Kelmo.Utils.Localization;

namespace Kelmo.Games.Generics;

/// <summary>
/// Three children greet in their languages, so that nobody has to read in a foreign one. The language that holds now has a
/// tick. Hidden until somebody shows it.
/// </summary>
public sealed class LanguagePanel : SceneObject
{
    const float CardWidth = 190, CardHeight = 272, Gap = 20;

    static readonly (LocalizationLanguage Language, string Name, string Greeting, SKColor Colour, Figure Child)[] choices =
    [
        (LocalizationLanguage.Portuguese, "Português", "Olá!", Mint, Cast.Kiro),
        (LocalizationLanguage.English, "English", "Hello!", Sky, Cast.Nuva),
        (LocalizationLanguage.Spanish, "Español", "¡Hola!", Rose, Cast.Miriam),
    ];

    /// <param name="choose">The panel stays; the next screen takes its place, or the caller hides it.</param>
    /// <param name="close">In place of hiding it.</param>
    public LanguagePanel(Action<LocalizationLanguage> choose, Action? close = null) : base("Languages", active: false)
    {
        IsRare = true;
        close ??= () => Active = false;
        var sheet = new SceneObject("Sheet", scale: Camera.IsUpright ? 1 : 1.35f)
        {
            new Panel(3 * (CardWidth + Gap) + 50, CardHeight + 150, Texts.Get("language"), Plum), new PopIn(seconds: 0.3f),
        };
        Add(new SceneObject("Curtain") { Ui.Dimmed(0.45f), new TapBeside(close) });
        Add(sheet);
        for (int i = 0; i < choices.Length; i++)
        {
            var (language, name, greeting, colour, child) = choices[i];
            var card = new CardButton(Greeter(child, greeting), name, colour, () => choose(language), CardWidth, CardHeight)
            {
                Sound = Sounds.Speech(greeting, (Tongue)language),
            };
            var place = new SceneObject(name, at: ((i - 1) * (CardWidth + Gap), -14)) { card };
            if (language == LocalizationManager.Instance.CurrentLanguage) place.Add(new Prop(Ui.Right, at: (CardWidth / 2 - 12, CardHeight / 2 - 12)));
            sheet.Add(place);
        }
        sheet.Add(new SceneObject("Close", at: Place.TopLeft(34, 14)) { new RoundButton(Icon.Close, Pomegranate, close, radius: 42) { Key = Key.Escape } });
    }

    static Picture Greeter(Figure child, string greeting) => Pen.Draw(pen =>
    {
        child.Draw(pen, Pose.Wave);
        new TextBlock(greeting, Ui.Title(42)).Draw(pen.Canvas, 0, -196);
    }, SkiaSharp.SKRect.Create(-80, -222, 160, 232));
}
