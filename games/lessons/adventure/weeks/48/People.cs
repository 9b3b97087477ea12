namespace Brotevo;

/// <summary>While he laughs at the wind, it begins to rain.</summary>
public sealed class GenericBehaviorCapitaoBarco : GenericNPCBehaviour
{
    public required SceneObject rain, whiteTransition;

    protected override void OnFinishFirstQuiz()
    {
        if (PosQuizOne is not null) Flash.Through(whiteTransition, () => rain.Active = true);
        base.OnFinishFirstQuiz();
    }
}

/// <summary>While he tells what the angel has promised, the storm lies down.</summary>
public sealed class GenericBehaviourPaulo : GenericNPCBehaviour
{
    public required SceneObject rain, whiteTransition;

    protected override void OnFinishSecondQuiz()
    {
        if (EndingConversation is not null) Flash.Through(whiteTransition, () => rain.Active = false);
        base.OnFinishSecondQuiz();
    }
}

/// <summary>Behind the words, which can still be read.</summary>
static class Flash
{
    const float Seconds = 2;

    public static void Through(SceneObject white, Action change) => white.FadeTo(1, Seconds).Then(() =>
    {
        change();
        white.FadeTo(0, Seconds);
    });
}
