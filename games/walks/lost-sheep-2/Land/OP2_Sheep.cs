namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>The lost sheep calls now and then; whoever comes to it has found it.</summary>
public sealed class OP2_Sheep(OP2_GameManager game) : Component, IContactListener
{
    const float Duration = 2.4f, Hearing = 7;

    readonly AudioClip call = Sounds.Effect("sheep");

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != "Player" || !game.Find()) return;
        call.Play();
        game.Dispatcher.Emit(new OnFinalAnimation { Pivot = Object.Position, Duration = Duration });
    }

    protected override void OnFirstFrame() => Object.Every(5, Call);

    /// <summary>The louder, the nearer he is.</summary>
    void Call()
    {
        float near = 1 - Vector2.Distance(Camera.Position, Object.Position) / Hearing;
        if (!game.IsPlaying || near <= 0) return;
        call.Play(0.8f * near);
        Object.PunchScale(new Vector2(0.12f), 0.4f);
    }
}
