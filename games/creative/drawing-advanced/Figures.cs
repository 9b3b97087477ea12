namespace Figures;

/// <summary>A kind of sticker, in one of the catalogues.</summary>
/// <param name="name">Also that of its template in the pool.</param>
/// <param name="figureImage">By which it is chosen.</param>
/// <param name="build">Makes what is seen of it.</param>
public sealed record Figures(string name, Picture figureImage, Func<SceneObject> build);
