namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Takes along who stands on it, as long as they touch its trigger.</summary>
public sealed class JCP_AttatchToPlatform : Component, IContactListener
{
    /// <summary>Mostly the player.</summary>
    public required SceneObject Target;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "Player") Target.MoveUnder(Object);
    }

    /// <summary>Who has jumped over to another one already stays there.</summary>
    public void OnContactEnd(Collider other)
    {
        if (other.Object.Tag != "Player" || Target.Parent != Object) return;
        Vector2 place = Target.WorldPosition;
        Object.Scene!.Add(Target);
        Target.Position = place;
    }
}
