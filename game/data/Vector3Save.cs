namespace Master;

public static partial class GameData
{
    /// <summary>A position, or a rotation in degrees, in the form that the save files carry.</summary>
    public class Vector3Save
    {
        public float x;
        public float y;
        public float z;

        public Vector3Save() { }

        public Vector3Save(Vector3 place) => SetVector3(place.X, place.Y, place.Z);

        public Vector3 ToVector() => new(x, y, z);

        public void SetVector3(float x_temp, float y_temp, float z_temp)
        {
            x = x_temp;
            y = y_temp;
            z = z_temp;
        }

        /// <summary>The three numbers as the arguments of a message.</summary>
        public object[] GetVector3() => [x, y, z];
    }
}
