/*
 * Tells the finished story in two steps. OnCreated saves the result and shows the mixed text,
 * Transic swaps it for the clear one and reads it aloud, and GoEnd hushes the voice and opens the
 * end panel.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The whole story, first as the builders say it, all mixed up, then in the child's own language.</summary>
sealed class TB2_Victory : PrefixedMenu
{
    readonly AudioClip transiction = Sounds.Effect("harp-up");
    readonly SpokenText voice = new();

    public required Label text;
    public required SceneObject button, end, buttonDestroy;

    public void Transic()
    {
        text.Text = Texts.Get("clear");
        text.Object.PunchScale(new(0.05f), 0.5f, vibrato: 4);
        // The colour tags are for the label only and would be read out as words.
        voice.Text = text.Text.Replace("<color=blue>", "").Replace("</color>", "").ToLowerInvariant();
        button.Active = true;
        buttonDestroy.Destroy();
        transiction.Play();
    }

    public void GoEnd()
    {
        voice.Hush();
        end.Active = true;
    }

    protected override void OnCreated()
    {
        // The voice has to hang in the scene before Transic gives it a text.
        Object.Add(new SceneObject("Voice") { voice });
        AppGradeManager.SaveInteraction();
        text.Text = Texts.Get("mixed");
    }
}
