namespace Kelmo.Games.DanielNaCova;

/// <summary>What a place knows: which picture hangs there, and which number it was given.</summary>
public sealed class DCL1_ObjectInformation : Component
{
    /// <summary>The picture's place in the story, from 1 to 9.</summary>
    public int id;

    /// <summary>The ring below the picture.</summary>
    public required SceneObject ring;

    public DropPlace Place => Object.Get<DropPlace>();

    public DCL1_DragButtons? Number => Place.Held.Count > 0 ? Place.Held[0].Object.Get<DCL1_DragButtons>() : null;

    /// <summary>The number that lies here, or 0.</summary>
    public int idPlaced => Number?.id ?? 0;

    public bool placed => Place.IsFull;

    public bool IsRight => idPlaced == id;
}
