namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Follows behind the basket and takes away what it has passed.</summary>
public sealed class NM2_DestroyObjects : Component, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<NM2_FloatingObjects>() is NM2_FloatingObjects passed) passed.Object.Destroy();
    }
}
