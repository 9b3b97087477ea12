namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>After a question: a large picture, a few words that are said too, and one button.</summary>
sealed class FlagPanel : SceneObject
{
    readonly Image picture = new();
    readonly Label words = new("", Ui.Title(64) with { Width = 900, Lines = 1 });
    readonly SpokenText voice = new() { Delay = 0.4f };

    /// <param name="goOn">To the next question, or to the same one again.</param>
    public FlagPanel(bool isRight, Action goOn) : base(isRight ? "Right" : "Wrong", active: false)
    {
        Add(Ui.Dimmed(0.35f));
        Add(new SceneObject("Sign", at: (0, 60)) { new PopIn(), new SceneObject("Picture", scale: 1.9f) { new Sway(4), picture } });
        Add(new SceneObject("Words", at: (0, -150)) { words, voice });
        Add(isRight ? new WayOn(Leave, at: (0, -265)) : new SceneObject("Again", at: (0, -265)) { new Beckon(), new RoundButton(Icon.Replay, Olive, Leave, radius: 70) { Key = Key.Enter, Once = true } });

        void Leave()
        {
            Active = false;
            goOn();
        }
    }

    public void Show(Picture shown, string said)
    {
        picture.Picture = Ui.Centred(shown);
        words.Text = voice.Text = said;
        Active = true;
    }
}
