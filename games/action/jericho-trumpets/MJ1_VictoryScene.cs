namespace Kelmo.Games.MurosDeJerico;

/// <summary>The wall falls in a cloud of dust; then it is told what the child has learned.</summary>
public sealed class MJ1_VictoryScene : Component
{
    const float FallsAfter = 0.5f, ClearsIn = 0.4f, TextAfter = 1, TextFades = 1;

    /// <summary>Has the switch "Destroy".</summary>
    public required Animator smoke;

    public required City wall;

    public required SceneObject destroyedWall;

    /// <summary>Its children are the closing words. The title comes with it, so that no empty frame is seen.</summary>
    public required SceneObject text, title;

    public AudioClip? fallSound;

    public void FinishGame() => MJ1_GameManager.instance.FinishGame();

    protected override void OnFirstFrame()
    {
        text.Alpha = 0;
        foreach (SceneObject words in text.Children) words.Active = words == title;
        fallSound.Play(0.6f);                                         // it comes out of silence
        smoke.Object.Active = true;
        smoke.SetBool("Destroy", true);
        wall.Fall(FallsAfter);
        Object.Later(FallsAfter, () =>
        {
            destroyedWall.Active = true;
            destroyedWall.Alpha = 0;
            destroyedWall.FadeTo(1, ClearsIn).Then(wall.Destroy);
        });
        Object.Later(TextAfter, () => text.FadeTo(1, TextFades).Then(Tell));
    }

    void Tell()
    {
        foreach (SceneObject words in text.Children) words.Active = true;
    }
}
