/*
 * Opens the colour gate in its older form, with a fixed board, its own colour words and a loading
 * screen around the answer. Show stores the callback and raises a flag before it adds the scene;
 * GateScene sees the flag, lowers it and builds this controller instead of the other. Asking,
 * judging taps and closing are left to ColourGate, which takes board and words from the two
 * overrides.
 */
using Dravon.Loading;
using Kelmo;

namespace Dravon.Archived;

/// <summary>
/// The names are keys too: ColourGate's pairs and GateScene's furs are spelt the same, and a colour
/// without a fur fails when its picture is looked up.
/// </summary>
public enum SheepColors { Red = 1, Green = 2, Blue = 3, White = 4, Brown = 5, Orange = 6, Black = 7, Pink = 8, Yellow = 9 }

/// <summary>The gate as it was at first: its sheep always stand in the same order, and a loading screen covers its way in and out.</summary>
public sealed class ParentalController : UI.ColourGate<ParentalController>
{
    static readonly PerRun<bool> awaited = new();

    internal static ref bool IsAwaited => ref awaited.Value;

    public static void Show(Action<bool>? onParentalReturn)
    {
        // A call while this gate is open is dropped, and its callback hears nothing.
        if (m_open) return;
        m_OnParentalReturn = passed =>
        {
            if (passed) LoadingController.Show(ScreenOrientation.Portrait);
            else LoadingController.Hide();
            onParentalReturn?.Invoke(passed);
        };
        IsAwaited = true;
        LoadingManager.Scene.AddPathWithRemoteContent(SceneKey, showLoading: true);
    }

    /// <summary>
    /// GetNames sorts by value, so Red (1) comes first and Yellow (9) last.
    /// </summary>
    protected override string[] NextBoard() => Enum.GetNames<SheepColors>();

    protected override string WordFor(string colour) => Enum.Parse<SheepColors>(colour) switch
    {
        SheepColors.Red => LocalizationText2021.GetCorrectTextLocalized("VERMELHO", "RED", "ROJO"),
        SheepColors.Green => LocalizationText2021.GetCorrectTextLocalized("VERDE", "GREEN", "VERDE"),
        SheepColors.Blue => LocalizationText2021.GetCorrectTextLocalized("AZUL", "BLUE", "AZUL"),
        SheepColors.White => LocalizationText2021.GetCorrectTextLocalized("BRANCO", "WHITE", "BLANCO"),
        SheepColors.Brown => LocalizationText2021.GetCorrectTextLocalized("MARROM", "BROWN", "MARRÓN"),
        SheepColors.Orange => LocalizationText2021.GetCorrectTextLocalized("LARANJA", "ORANGE", "NARANJA"),
        SheepColors.Black => LocalizationText2021.GetCorrectTextLocalized("PRETO", "BLACK", "NEGRO"),
        SheepColors.Pink => LocalizationText2021.GetCorrectTextLocalized("ROSA", "PINK", "ROSA"),
        _ => LocalizationText2021.GetCorrectTextLocalized("AMARELO", "YELLOW", "AMARILLO"),
    };
}

public sealed class ParentalItem : UI.ParentalItem;
