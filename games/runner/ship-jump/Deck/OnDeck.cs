namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Keeps its object on the planks while they tilt.</summary>
sealed class OnDeck : Component
{
    Deck deck = null!;

    /// <summary>How much further back than Kiro it stands.</summary>
    public float Behind { get; init; }

    /// <summary>This part of it rolls as far as it goes.</summary>
    public SceneObject? Rolls { get; init; }

    protected override void OnFirstFrame()
    {
        deck = Scenes.Find<Deck>()!;
        OnAfterFrame();
    }

    protected override void OnAfterFrame()
    {
        float x = Object.WorldPosition.X;
        Object.WorldPosition = new(x, deck.HeightAt(x) + Behind);
        if (Rolls is not null) Rolls.Angle = -x * 70;
    }
}
