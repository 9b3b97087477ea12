using Kelmo;
using Kelmo.Games.Generics;

namespace Dravon.UI;

/// <summary>Both kinds of messages: a box as large as its text needs, its buttons below.</summary>
public static class PopupScene
{
    /// <summary>Over pause screens and the loading screen too: nobody may wait behind a message that can't be read.</summary>
    const int Above = 4500;
    const float Gap = 24, ButtonHeight = 88;

    static readonly AudioClip opens = Sounds.Effect("panel-in");

    /// <summary>A wide screen stands on a desk or hangs on a wall, and parents read it from a chair.</summary>
    static float LeastFont => Camera.IsUpright ? 30 : 38;

    public static void Build(Scene scene)
    {
        scene.Add(new SceneObject("Keys") { new KeyFocus(Sun, Cocoa) });
        if (PopupModal.IsAwaited) BuildModal(scene);
        else BuildOlder(scene);
    }

    static void BuildModal(Scene scene)
    {
        List<ModalButton> choices = PopupModal._buttons.Count > 0 ? PopupModal._buttons : [new ModalButton("OK", null)];
        SceneObject[] options = [.. choices.Select((choice, number) => Option(choice, number, isWayBack: number == WayBack(choices)))];
        SceneObject box = Box(PopupModal._message, LeastFont + 2, options);
        if (PopupModal._onCancel is not null)
            box.Add(new SceneObject("Cancel", at: Place.TopLeft(18, 18))
            {
                new RoundButton(Icon.Close, Pomegranate, () => PopupModal._onCancel?.Invoke(), radius: 40) { Key = Key.Escape },
            });
        SceneObject fade = Fade();
        var popup = new PopupModal { m_box = box, m_fade = fade, m_onlyChoice = choices.Count == 1 ? choices[0] : null };
        scene.Add(new Canvas(order: Above) { fade, box, new SceneObject("Popup") { popup, new PlayAtStart(opens) } });
    }

    static void BuildOlder(Scene scene)
    {
        var popup = new PopUpController();
        PopUpController.Style style = PopUpController.style;
        SceneObject Confirm() => Button(PopUpController.m_cofirmText, Olive, popup.OnConfirmButtonClick);
        SceneObject Cancel() => Button(PopUpController.m_cancelText, Lake, popup.OnCancelButtonClick, Key.Escape);
        SceneObject Close() => Button("OK", Olive, popup.OnCloseButtonClicked, Key.Escape);
        SceneObject[] buttons = style switch
        {
            PopUpController.Style.Confirm_Cancel => [Confirm(), Cancel()],
            PopUpController.Style.DoubleOption => [Confirm(), Cancel()],
            _ => [Close()],
        };
        // Font sizes are meant for a screen three times as fine.
        bool canHush = style is PopUpController.Style.OnlyOnce;
        float letters = MathF.Max(LeastFont, PopUpController.m_fontSize * 0.36f);
        SceneObject box = Box(PopUpController.m_message.Replace("\\n", "\n"), letters, buttons, canHush ? Tick.Height : 0);
        if (style is PopUpController.Style.DoubleOption)
            box.Add(new SceneObject("Close", at: Place.TopLeft(18, 18))
            {
                new RoundButton(Icon.Close, Pomegranate, popup.OnCloseButtonClicked, radius: 40) { Once = true },
            });
        if (canHush)
        {
            var tick = new Tick(Texts.Get("not-again"));
            popup.m_toggle = () => tick.IsOn;
            box.Add(tick);
        }
        SceneObject fade = Fade();
        fade.Alpha = 0.7f;
        box.Add(new PopIn());
        scene.Add(new Canvas(order: Above) { fade, box, new SceneObject("Popup") { popup, new PlayAtStart(opens) } });
    }

    /// <summary>As narrow as the message can be in the same number of lines, so that the last one isn't a single word.</summary>
    static TextStyle Evenly(string message, TextStyle style)
    {
        const float Step = 16;
        float height = new TextBlock(message, style).Height;
        TextStyle narrower = style;
        while (narrower.Width > Step && new TextBlock(message, narrower).Height == height)
            (style, narrower) = (narrower, narrower with { Width = narrower.Width - Step });
        return style;
    }

    static SceneObject Fade() => new("Fade") { new Curtain(Cocoa) };

    /// <summary>The back key takes a choice that does nothing, if there is one.</summary>
    static int WayBack(List<ModalButton> choices) => choices.FindLastIndex(choice => choice.OnClick is null) is >= 0 and int harmless ? harmless : choices.Count - 1;

    static SceneObject Option(ModalButton choice, int number, bool isWayBack) =>
        Button(choice.Text, number == 0 ? Olive : Lake, () => PopupModal.Choose(choice), isWayBack && PopupModal._onCancel is null ? Key.Escape : Key.None);

    static SceneObject Button(string text, SKColor colour, Action click, Key key = Key.None) =>
        new("Button") { new PillButton(text, colour, click, height: ButtonHeight) { Once = true, Key = key } };

    /// <summary>Buttons stand side by side, or below each other where the screen is too narrow.</summary>
    /// <param name="spare">Room between the message and its buttons.</param>
    static SceneObject Box(string message, float font, SceneObject[] buttons, float spare = 0)
    {
        float width = MathF.Min(Camera.IsUpright ? 780 : 980, Camera.ScreenSize.X - 80);
        TextStyle style = Evenly(message, Ui.Reading(width - 110, font));
        float textHeight = new TextBlock(message, style).Height;
        float[] widths = [.. buttons.Select(button => button.Find<PillButton>()!.Bounds.Width)];
        bool isRow = widths.Sum() + Gap * (widths.Length - 1) < width - 80;
        float buttonsHeight = isRow ? ButtonHeight : buttons.Length * (ButtonHeight + Gap) - Gap;
        float height = textHeight + spare + buttonsHeight + 160;
        var box = new SceneObject("Box")
        {
            new Panel(width, height), new SceneObject("Text", at: Place.Top(62 + textHeight / 2)) { new Label(message, style) },
        };
        float left = -(widths.Sum() + Gap * (widths.Length - 1)) / 2;
        for (int i = 0; i < buttons.Length; i++)
        {
            Place place = isRow ? Place.Bottom(84, x: left + widths[i] / 2) : Place.Bottom(84 + (buttons.Length - 1 - i) * (ButtonHeight + Gap));
            box.Add(new SceneObject("Option", place) { buttons[i] });
            left += widths[i] + Gap;
        }
        return box;
    }
}
