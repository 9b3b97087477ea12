namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Says what is wanted, and says it again for whoever presses the loudspeaker. Who spoke before falls silent.</summary>
sealed class HJ1_NarrationController(SpokenText voice) : Component
{
    public string narrationToPlayOnButton = "";

    public void PlayNarration(string words) => voice.Text = narrationToPlayOnButton = words;

    public void PlaySoundButton() => voice.Text = narrationToPlayOnButton;

    public void Hush() => voice.Hush();
}
