namespace Brotevo;

/// <summary>Stops Kiro flush at ground and walls.</summary>
public sealed class Controller2D : Kelmo.Games.Generics.Controller2D, IContactListener
{
    public void OnContactBegin(Collider other) => World.Current.Log.Write(other.Object.Name);
}
