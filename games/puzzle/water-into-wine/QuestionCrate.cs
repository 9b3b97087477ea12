namespace TransformaAguaEmVinho;

/// <summary>A crate with a question mark, which beckons. Any tap opens the question; its right answer opens the crate.</summary>
public sealed class QuestionCrate(IReadOnlyList<SceneObject> goals) : Component
{
    const float Seconds = 0.55f;

    readonly Template splinters = Bursts.Stars();

    readonly AudioClip opens = Sounds.Effect("knock"), rolls = Sounds.Effect("whoosh");

    public Wait Open()
    {
        opens.Play();
        rolls.Play();
        splinters.Copy(at: Object.WorldPosition);
        Object.Active = false;
        foreach (SceneObject goal in goals.Where(goal => goal.IsActive))
        {
            var pipe = new Prop(Pictures.Sample, at: Object.Position, scale: 0.5f);
            Object.Scene!.Add(pipe);
            pipe.TurnTo(-360, Seconds);
            pipe.MoveTo(goal.WorldPosition, Seconds, Ease.OutQuad).Then(pipe.Destroy);
        }
        return Wait.Seconds(Seconds);
    }
}
