namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Stands there wrapped in his bills. Each one that the child tears sets him a little freer.</summary>
public sealed class Servant : Component
{
    const float Wide = 104, Lowest = 22, Apart = 25, Flies = 0.7f;

    static readonly Template stars = Bursts.Stars();

    readonly FigureView view = new(Cast.DebtorServant with { Mood = Mood.Happy, InRight = null }) { Also = [Gesture.Cheer, Gesture.Oops] };
    readonly SceneObject bills = new("Bills");

    /// <summary>As many rows as papers of each colour are asked for; a piece of each colour in every row.</summary>
    public void Wrap(IReadOnlyList<SignedColour> asked)
    {
        view.Do(Gesture.Idle);
        foreach (SceneObject old in bills.Children.ToArray()) old.Destroy();
        float piece = Wide / asked.Count;
        for (int row = 0; row < OSI_UIController.quantityToBeCollected; row++)
            for (int i = 0; i < asked.Count; i++)
            {
                SignedColour colour = asked[(i + row) % asked.Count];
                float x = (i + 0.5f) * piece - Wide / 2;
                bills.Add(new Prop(Pictures.Band(colour, asked.Count), at: (x, Lowest + row * Apart + x * x * 0.003f), name: colour.Name));
            }
    }

    /// <summary>The highest piece of that colour comes off.</summary>
    public void Free(SignedColour colour)
    {
        if (bills.Children.LastOrDefault(it => it.Name == colour.Name) is not SceneObject torn) return;
        torn.Name = "Torn";
        stars.Copy(at: torn.WorldPosition);
        int side = torn.X < 0 ? -1 : 1;
        torn.JumpTo(bills.ToWorld(torn.Position + new Vector2(side * 110, -30)), 40, Flies);
        torn.FadeTo(0, Flies / 2).After(Flies / 2).Then(torn.Destroy);
        view.Do(Gesture.Cheer);
        Object.Later(Flies, () => view.Do(bills.Children.Any(it => it.Name != "Torn") ? Gesture.Idle : Gesture.Cheer));
    }

    public void Stumble() => view.Do(Gesture.Oops);

    protected override void OnCreated()
    {
        Object.Add(view);
        Object.Add(bills);
    }
}
